import { type ReactElement, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '@/components/buttons/Button';
import { MainButton } from '@/components/buttons/MainButton';
import { onFirstTap } from '@/components/buttons/onFirstTap';
import { StepButtons } from '@/components/buttons/StepButtons';
import { RegistrationHeader } from '@/components/headers/RegistrationHeader';
import { KeyboardRoom } from '@/components/page/KeyboardRoom';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/primitives/Text';
import { system } from '@/platform/system';
import type { RegistrationError } from '@/store/slices/registration';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { AgreementSheet } from './AgreementSheet';
import { RegistrationOutro } from './RegistrationOutro';
import { useStepAlert } from './useStepAlert';

/** What a step shows. */
export interface PageLook {
  title?: string;
  input?: ReactElement;
  /** Under the input. */
  text?: ReactNode;
  /** In place of the title, input and text. */
  page?: ReactElement;
  /** Whether the input is acceptable. */
  isLocalValidated?: boolean;
  /** How far the sign-up has come, from 0 to 100. */
  setPercent?: number;
  goBackButton?: boolean;
  goNextButton?: boolean;
  getBoost?: boolean;
  hasSkip?: boolean;
  onSkip?: () => void;
  readAndAcceptButton?: boolean;
  buttonText?: string;
  agreementText?: ReactElement;
}

interface Props extends PageLook {
  /** Nothing may be pressed. */
  isBusy: boolean;
  /** The last press on "next" is at work. */
  isRunning: boolean;
  error?: RegistrationError;
  onDismissError: () => void;
  /** Resolves to whether the answer was kept, for whoever is still on the page. */
  goOn: () => Promise<boolean>;
  /** Resolves to whether the account was created. */
  signUp: () => Promise<boolean>;
  skip: () => void;
}

/** One page of the sign-up: a question, its field, and the way on. */
export function RegistrationPageTemplate({
  title,
  input,
  text,
  page,
  isLocalValidated = false,
  setPercent = 0,
  goBackButton = false,
  goNextButton = true,
  getBoost = false,
  hasSkip = false,
  onSkip,
  readAndAcceptButton = false,
  buttonText,
  agreementText,
  isRunning,
  error,
  onDismissError,
  goOn,
  signUp,
  skip,
  ...step
}: Props) {
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  const isAlerting = useStepAlert(error, onDismissError);
  const isBusy = step.isBusy || isAlerting;

  /** The outro covers the page until the app has moved on, or until there is something to mend here. */
  async function leave() {
    setIsLeaving(true);
    if (!(await signUp())) setIsLeaving(false);
  }

  const openSheet = () => {
    // There is no room for both.
    system.dismissKeyboard();
    setIsSheetOpen(true);
  };

  if (isLeaving) return <RegistrationOutro />;
  return (
    <Page>
      <RegistrationHeader />
      <KeyboardRoom>
        {page ? (
          <View style={styles.fill}>{page}</View>
        ) : (
          <ScrollView
            alwaysBounceVertical={false}
            keyboardShouldPersistTaps="handled"
            style={styles.fill}
            contentContainerStyle={styles.content}
          >
            <Text center accessibilityRole="header" style={typo.h6}>
              {title}
            </Text>
            {input}
            {typeof text === 'string' ? (
              <Text center style={styles.text}>
                {text}
              </Text>
            ) : (
              text
            )}
          </ScrollView>
        )}
        <SafeAreaView edges={['bottom']} style={styles.footer}>
          <StepButtons
            goBackButton={goBackButton}
            goNextButton={goNextButton}
            percent={setPercent}
            isBusy={isBusy}
            isRunning={isRunning}
            isReady={isLocalValidated}
            onNext={goOn}
          />
          {getBoost && (
            <MainButton
              buttonText={buttonText}
              disabled={!isLocalValidated || isBusy}
              loading={isRunning}
              onPress={onFirstTap(async () => {
                if (await goOn()) openSheet();
              })}
            />
          )}
          {readAndAcceptButton && (
            <MainButton buttonText={buttonText} disabled={isBusy} onPress={onFirstTap(leave)} />
          )}
          {hasSkip && (
            <Button
              title="Skip"
              theme="white"
              disabled={isBusy}
              onPress={onFirstTap(() => {
                onSkip?.();
                openSheet();
              })}
            />
          )}
          {agreementText}
        </SafeAreaView>
      </KeyboardRoom>
      {hasSkip && (
        <AgreementSheet
          visible={isSheetOpen}
          isBusy={isBusy}
          onClose={() => setIsSheetOpen(false)}
          onReadAll={() => {
            setIsSheetOpen(false);
            skip();
          }}
          onAccept={() => {
            setIsSheetOpen(false);
            void leave();
          }}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, gap: size.fixed.regular, padding: size.fixed.regular },
  text: { ...typo.p3, color: colors.secondaryText },
  footer: { gap: size.fixed.small, padding: size.fixed.regular },
});
