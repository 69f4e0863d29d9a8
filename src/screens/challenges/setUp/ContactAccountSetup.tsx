import { RoundedButton } from '@/components/buttons/RoundedButton';
import { challengeImages } from '@/components/images/challenges';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useReportStep } from '@/hooks/challenges/useReportStep';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { usePermissions } from '@/hooks/permissions/usePermissions';
import { typo } from '@/theme/typo';
import { GenericFiveDollarChallengeLayout } from './GenericFiveDollarChallengeLayout';
import { GenericFiveDollarInformation } from './GenericFiveDollarInformation';
import { stepGradients } from './stepGradients';

/** The account set-up's step of sharing the phone's address book. */
export function ContactAccountSetup() {
  const navigation = useNavigation();
  const { requestContactReadPermission, RESULTS } = usePermissions();
  const reportStep = useReportStep();
  const [, runAlone] = useOneAtATime();

  async function share() {
    const areContactsEnabled = (await requestContactReadPermission()) === RESULTS.GRANTED;
    if (navigation.isFocused()) navigation.navigate('FindFriends', { areContactsEnabled });
    // Reported behind the next page: nobody has to wait for it.
    if (areContactsEnabled) void reportStep('SHARE_CONTACTS');
  }

  return (
    <GenericFiveDollarChallengeLayout
      stepNumber={3}
      customGradient={stepGradients.contacts}
      bottomContent={
        <>
          <RoundedButton
            isFullWidth
            size="button1"
            presentation="heavy"
            buttonText="Sync your contacts"
            onPress={() => void runAlone(share)}
          />
          <Text center style={typo.cardBody4}>
            *Bonuses paid out when referral spends their first $15 on Zelto.
          </Text>
        </>
      }
    >
      <GenericFiveDollarInformation
        image={challengeImages.CherryHearts}
        title="Bring your friends along"
        description="Use your contact list to invite friends to Zelto and you'll both earn a $5 bonus.*"
      />
    </GenericFiveDollarChallengeLayout>
  );
}
