import { MainButton } from '@/components/buttons/MainButton';
import { Text } from '@/components/primitives/Text';
import { useNavigation, useRoute } from '@/hooks';
import { openReturnRoute, type ReturnRoute } from '@/hooks/app/returnRoute';
import type { BankLinkResult } from '@/hooks/banks/usePlaid';
import { usePrimaryAfterLink } from '@/hooks/banks/usePrimaryAfterLink';
import { typo } from '@/theme/typo';
import { BankLinkPage, CloseButton } from './BankLinkPage';
import { linkFailed } from './linkFailed';

export interface ACHLinkCompleteParams {
  /** Missing when the page follows a change of address. */
  response?: BankLinkResult;
  returnRoute?: ReturnRoute;
  /** The caller knows that the account is linked. */
  success?: boolean;
}

/** Tells whether the bank is linked, and leads back to where the member came from. */
export function ACHLinkComplete() {
  const navigation = useNavigation();
  const { response, returnRoute, success = false } = useRoute<'ACHLinkComplete'>().params ?? {};
  const { saved } = usePrimaryAfterLink(response, 'ACHLinkComplete');
  const isLinked = !!response?.bankAccountId || success;

  function goToNextScreen() {
    if (returnRoute) openReturnRoute(returnRoute, { forceRefresh: Date.now(), linkACH: true });
    else navigation.goBack();
  }

  return (
    <BankLinkPage
      picture="linked"
      bar={<CloseButton onPress={goToNextScreen} />}
      title={isLinked ? 'Your bank is linked' : linkFailed.title}
      footer={
        <MainButton theme="multi2" buttonText={isLinked ? 'Continue' : 'Go back'} onPress={goToNextScreen} />
      }
    >
      {isLinked ? (
        <Text style={typo.p2}>
          {`Your bank institution ${response?.bankInstitutionName ?? ''} was successfully linked. You can modify it any time in the "Accounts & Cards" section.`}
          {saved && (
            <>
              <Text style={typo.p2Bold}> Update:</Text>
              {` ${saved.title} ${saved.text} has been set as your preferred account.`}
            </>
          )}
        </Text>
      ) : (
        <Text style={typo.p2}>{linkFailed.text}</Text>
      )}
    </BankLinkPage>
  );
}
