/*
 * Asks for permission to read the address book and then takes the member on to the FindFriends
 * page, whatever the answer was. The answer travels along as a route parameter, and only a grant
 * reports the SHARE_CONTACTS step. The shared layout and information block draw the page, while
 * the component here supplies the words, the picture and the button that starts it all.
 */
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { challengeImages } from '@/components/images/challenges';
import { Text } from '@/components/primitives/Text';
import { INVITE_BONUS_CONDITION } from '@/constants/inviteBonus';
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
    // An answer other than GRANTED becomes false. FindFriends then goes by the permission in the
    // store alone.
    const areContactsEnabled = (await requestContactReadPermission()) === RESULTS.GRANTED;
    // The request waits for the member, who may have left the page meanwhile, and a late answer
    // must not pull them to FindFriends from elsewhere. The report below is outside this check, so
    // a grant counts even then.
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
            {`*Yours is paid once your friend has made ${INVITE_BONUS_CONDITION}. Theirs comes as 2 boosts of up to $2.50 each.`}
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
