import { MainButton } from '@/components/buttons/MainButton';
import { Text } from '@/components/primitives/Text';
import type { ReturnRoute } from '@/hooks/app/returnRoute';
import type { BankLinkResult } from '@/hooks/banks/usePlaid';
import { linkedName } from '@/hooks/funding/methodTitles';
import { typo } from '@/theme/typo';
import { joinNames } from '@/utils/names';
import { BankLinkPage, CloseButton } from './BankLinkPage';
import { LINK_FAILURE, useLinkEnd } from './useLinkEnd';

export interface ACHLinkCompleteParams {
  /** Missing when the page follows a change of address. */
  response?: BankLinkResult;
  returnRoute?: ReturnRoute;
  /** The caller knows that the account is linked. */
  success?: boolean;
}

/** Tells whether the bank is linked, and leads back to where the member came from. */
export function ACHLinkComplete() {
  const { isLinked, title, bankName, saved, leave } = useLinkEnd('ACHLinkComplete');
  return (
    <BankLinkPage
      picture="linked"
      bar={<CloseButton onPress={leave} />}
      title={title}
      footer={<MainButton theme="multi2" buttonText={isLinked ? 'Continue' : 'Go back'} onPress={leave} />}
    >
      {isLinked ? (
        <Text style={typo.p2}>
          {`${joinNames('Your bank institution', bankName)} was successfully linked. You can modify it any time in the "Accounts & Cards" section.`}
          {saved && (
            <>
              <Text style={typo.p2Bold}> Update:</Text>
              {` ${linkedName(saved)} has been set as your preferred account.`}
            </>
          )}
        </Text>
      ) : (
        <Text style={typo.p2}>{LINK_FAILURE}</Text>
      )}
    </BankLinkPage>
  );
}
