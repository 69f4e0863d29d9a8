import { BackButton } from '@/components/buttons/BackButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { SetUpStepLabel } from '@/components/challenges/SetUpStepLabel';
import { type Reason, Reasons } from '@/components/lists/Reasons';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { BankLinkPage } from './BankLinkPage';
import { useLinkStart } from './useLinkStart';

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

/** The account set-up's step of adding something to pay with: a bank, or a card. */
export function ACHIntroductionV2() {
  const navigation = useNavigation();
  const { returnRoute } = useRoute<'ACHIntroductionV2'>().params ?? {};
  const { isStarting, navigateToLinking } = useLinkStart({ returnRoute, nextRoute: 'ACHLinkCompleteV2' });
  return (
    <BankLinkPage
      picture="link"
      bar={
        <>
          <BackButton size="mid" backgroundColor={colors.white} />
          <SetUpStepLabel step={2} />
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
          {returnRoute?.route === 'ChallengeDetailPage' && (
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
