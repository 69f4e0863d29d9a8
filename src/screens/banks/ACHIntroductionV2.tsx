/*
 * Offers to link a bank and, within the account set-up, to use a card instead. The returnRoute
 * decides through isOfSetUp whether the step label and the card button appear; a member who comes
 * from a purchase sees neither. Whichever way is taken, the same returnRoute goes along, to
 * useLinkStart or to the CardNumber page.
 */
import { BackButton } from '@/components/buttons/BackButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { SetUpStepLabel } from '@/components/challenges/SetUpStepLabel';
import { type Reason, Reasons } from '@/components/lists/Reasons';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { BankLinkPage } from './BankLinkPage';
import { isOfSetUp } from './useLinkEnd';
import { useLinkStart } from './useLinkStart';

/**
 * ACHIntroduction has a list of its own with the same icons, so a change of wording here doesn't
 * reach that page.
 */
const reasons: Reason[] = [
  {
    icon: 'DoorWings',
    title: 'Secure login',
    description: 'Our app never stores or knows your banking login credentials',
  },
  {
    icon: 'CircularLockSmile',
    title: 'Data protection',
    description: 'Zelto maintains the highest standards for data privacy and security',
  },
  {
    icon: 'Smiley',
    title: 'Total encryption',
    description: 'Our app uses 256-bit encryption to ensure any connections are secure.',
  },
];

/** Adds something to pay with, a bank or a card: a step of the account set-up, to which a purchase leads too. */
export function ACHIntroductionV2() {
  const navigation = useNavigation();
  const { returnRoute } = useRoute<'ACHIntroductionV2'>().params ?? {};
  // ACHLinkCompleteV2 words its button by the returnRoute, so both values belong together. No
  // bankInstitutionAuthId is given, so this page doesn't renew a broken login.
  const { isStarting, navigateToLinking } = useLinkStart({ returnRoute, nextRoute: 'ACHLinkCompleteV2' });
  return (
    <BankLinkPage
      picture="link"
      bar={
        <>
          <BackButton size="mid" backgroundColor={colors.white} />
          {isOfSetUp(returnRoute) && <SetUpStepLabel step={2} />}
        </>
      }
      title="Link your bank"
      footer={
        <>
          <RoundedButton
            isFullWidth
            size="button1"
            presentation="heavy"
            buttonText="Get Started"
            fullLoading={isStarting}
            onPress={navigateToLinking}
          />
          {/* A purchase has a list of its own to choose from. */}
          {isOfSetUp(returnRoute) && (
            <RoundedButton
              isFullWidth
              size="button1"
              presentation="subtle"
              buttonText="Use a card instead"
              onPress={() => navigation.navigate('CardNumber', { transactionType: 'UNKNOWN', returnRoute })}
            />
          )}
        </>
      }
    >
      <Reasons reasons={reasons} />
    </BankLinkPage>
  );
}
