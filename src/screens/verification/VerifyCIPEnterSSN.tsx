import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { logErrorMessage } from '@/api/logger';
import { Numpad } from '@/components/amount/Numpad';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { StepButtons } from '@/components/buttons/StepButtons';
import { AwayCover } from '@/components/overlays/AwayCover';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { fetchUserAddress } from '@/hooks/addresses/userAddresses';
import { openDocumentCheck } from '@/hooks/verification/identityFlow';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { IdModal } from './IdModal';
import { SSNRow } from './SSNRow';
import { DIGITS, useDigitCheck } from './useDigitCheck';

/** The last step of the identity check: four digits that only the member and the registry know. */
export function VerifyCIPEnterSSN() {
  const check = useDigitCheck();

  useEffect(() => {
    fetchUserAddress().catch(() =>
      // The client has reported it, and the backend knows the address all the same.
      logErrorMessage({ fileName: 'VerifyCIPEnterSSN', functionName: 'fetchUserAddress' }),
    );
  }, []);

  return (
    <PlainPage hasHelp alignment="center">
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <View style={styles.texts}>
          <Text center accessibilityRole="header" style={typo.h6}>
            Please enter the last 4 digits of your SSN or ITIN.
          </Text>
          <Text center style={styles.text}>
            We are required by law to collect this information.
          </Text>
        </View>
        <SSNRow digits={check.digits} />
        {check.isOver && (
          <View style={styles.otherWay}>
            <Text center style={styles.text}>
              More digits won’t help. Your government ID and a selfie will.
            </Text>
            <RoundedButton
              size="button2"
              presentation="heavy"
              buttonText="Submit my ID"
              onPress={() => openDocumentCheck(check.flow)}
            />
          </View>
        )}
        <Numpad
          noDecimalPlace
          defaultInput=""
          externalInput={{ input: check.digits }}
          maxCharacters={DIGITS}
          stripLeadingZero={false}
          disabled={check.isLocked}
          onPress={check.setDigits}
        />
      </ScrollView>
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        <StepButtons
          percent={95}
          isReady={check.digits.length === DIGITS && !check.isLocked}
          isRunning={check.isChecking}
          onNext={check.submit}
          onBack={check.leaveFlow}
        />
      </SafeAreaView>
      <IdModal visible={check.isOtherWayOpen} closeModal={check.closeOtherWay} flow={check.flow} />
      <AwayCover />
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: size.fixed.regular,
    paddingHorizontal: size.fixed.regular,
  },
  texts: { gap: size.fixed.extraSmall },
  text: { ...typo.p3, color: colors.secondaryText },
  otherWay: { alignItems: 'center', gap: size.fixed.small },
  footer: { padding: size.fixed.regular },
});
