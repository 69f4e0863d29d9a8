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

interface ResetFormProps {
  title: string;
  /** The one field of this step. */
  input: ReactNode;
  subTitle: string;
  /** Below the subtitle: the way to another code. */
  resend?: ReactNode;
  buttonText: string;
  isValid: boolean;
  isLoading?: boolean;
  onSubmit: () => void;
}

/** One step on the way to a new password or PIN. */
export function ResetForm({
  title,
  input,
  subTitle,
  resend,
  buttonText,
  isValid,
  isLoading = false,
  onSubmit,
}: ResetFormProps) {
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

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: size.fixed.regular, padding: size.fixed.regular },
  subTitle: { ...typo.p3, color: colors.secondaryText },
  button: { marginTop: 'auto' },
});
