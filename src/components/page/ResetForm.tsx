/*
 * Lays out a single step of a reset: header, title, one field, subtitle and a button at the foot.
 * ResetForm takes either a finished field or a description of one; the description is first turned
 * into elements, so both ways end in the same Step. The form holds no value and judges none: the
 * page that shows it owns the text, its validity and the loading state.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MainButton } from '@/components/buttons/MainButton';
import { RegistrationHeader } from '@/components/headers/RegistrationHeader';
import { CoinLoadingIndicator } from '@/components/overlays/CoinLoadingIndicator';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { KeyboardRoom } from './KeyboardRoom';
import { ResendLine, type ResendProps, ResetField, type ResetFieldProps } from './ResetField';

interface StepTexts {
  title: ReactNode;
  subTitle: ReactNode;
  buttonText: string;
  isLoading?: boolean;
}

interface StepProps extends StepTexts {
  /** The one field of this step. */
  input: ReactNode;
  /** Below the subtitle: the way to another code. */
  resend?: ReactNode;
  /**
   * The button stays disabled while this is false.
   */
  isValid: boolean;
  onSubmit: () => void;
}

/** For a page that says of which kind the field is, and leaves it to the form to draw it. */
interface NamedStepProps extends StepTexts, ResetFieldProps, ResendProps {
  isAuthParamValid: boolean;
  handleSubmit: () => void;
}

/** One step on the way to a new password or PIN. */
export function ResetForm(props: StepProps | NamedStepProps) {
  // This asks whether the key is there, not what it holds: a page that passes input as undefined
  // still lands here and gets no field.
  if ('input' in props) return <Step {...props} />;
  const { title, subTitle, buttonText, isLoading, isAuthParamValid, handleSubmit } = props;
  // Both children receive all the props and pick out their own. ResendLine draws nothing unless
  // isCode is set, so it can be passed every time.
  return (
    <Step
      {...{ title, subTitle, buttonText, isLoading }}
      input={<ResetField {...props} />}
      resend={<ResendLine {...props} />}
      isValid={isAuthParamValid}
      onSubmit={handleSubmit}
    />
  );
}

function Step({
  title,
  input,
  subTitle,
  resend,
  buttonText,
  isValid,
  isLoading = false,
  onSubmit,
}: StepProps) {
  // With taps "handled", a press on the button counts at once while the keyboard is open, instead
  // of only closing it. The header stands outside KeyboardRoom, so the keyboard does not squeeze
  // it.
  return (
    <Page>
      <RegistrationHeader />
      <KeyboardRoom>
        <ScrollView
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <Text center accessibilityRole="header" style={typo.h5}>
            {title}
          </Text>
          {input}
          <Text center style={styles.subTitle}>
            {subTitle}
          </Text>
          {resend}
          <View style={styles.button}>
            <MainButton buttonText={buttonText} disabled={!isValid} onPress={onSubmit} />
          </View>
        </ScrollView>
      </KeyboardRoom>
      <CoinLoadingIndicator isVisible={isLoading} />
    </Page>
  );
}

/**
 * flexGrow stretches short content to the full height, and the button's auto margin then takes up
 * what is left, pushing it to the bottom. Longer content simply scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: size.fixed.regular, padding: size.fixed.regular },
  subTitle: { ...typo.p3, color: colors.secondaryText },
  button: { marginTop: 'auto' },
});
