import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { StepButtons } from '@/components/buttons/StepButtons';
import { KeyboardRoom } from '@/components/page/KeyboardRoom';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { replayPrivate } from '@/components/replayPrivacy';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useRunning } from '@/hooks/generic/useRunning';
import { updateUserDetails } from '@/hooks/members/useUpdateUserDetails';
import { identityFlowOf } from '@/hooks/verification/identityFlow';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { type LegalName, LegalNameInput, useLegalName } from './legalName';

/** The identity check compares the name with the member's official documents. */
export function VerifyCIPLegalNameConfirmation() {
  const navigation = useNavigation();
  const flow = identityFlowOf(useRoute<'VerifyCIPLegalNameConfirmation'>().params);
  const [isSaving, run] = useRunning();
  const name = useLegalName();

  async function save(legalName: LegalName) {
    // Checked against the old name, the digits would fail and cost a try.
    if ((await updateUserDetails(legalName, 'your name')) && navigation.isFocused()) {
      navigation.navigate('UpdateDateOfBirth', {
        isCIPFlow: true,
        nextRoute: 'VerifyCIPCollectionDetails',
        nextRouteParams: flow,
      });
    }
  }

  const input = (part: keyof LegalName) => (
    <LegalNameInput
      part={part}
      control={name.control}
      problem={name.problems[part]}
      isLocked={isSaving}
      textStyle={styles.centred}
    />
  );

  return (
    <PlainPage>
      <KeyboardRoom>
        <ScrollView
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <Text center accessibilityRole="header" style={typo.h6}>
            Legal Name
          </Text>
          <Text center style={styles.text}>
            Please confirm or edit your legal first and last name as seen on official government ID.
          </Text>
          <View {...replayPrivate} style={styles.fields}>
            {input('firstName')}
            {input('lastName')}
          </View>
        </ScrollView>
        <SafeAreaView edges={['bottom']} style={styles.footer}>
          <StepButtons
            percent={50}
            isReady={name.isReady && !isSaving}
            isRunning={isSaving}
            onNext={() => name.submit((legalName) => run(() => save(legalName)))}
          />
        </SafeAreaView>
      </KeyboardRoom>
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: size.fixed.extraSmall, padding: size.fixed.regular },
  text: { ...typo.p3, color: colors.secondaryText },
  fields: { marginTop: size.fixed.regular },
  centred: { textAlign: 'center' },
  footer: { padding: size.fixed.regular },
});
