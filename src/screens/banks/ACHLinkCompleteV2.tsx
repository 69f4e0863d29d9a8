import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { FundingSourceItem } from '@/components/funding/FundingSourceItem';
import { Icon } from '@/components/icons/Icon';
import { Card } from '@/components/primitives/Card';
import { Text } from '@/components/primitives/Text';
import { useChallenges, useNavigation, useRoute } from '@/hooks';
import { openReturnRoute } from '@/hooks/app/returnRoute';
import { usePrimaryAfterLink } from '@/hooks/banks/usePrimaryAfterLink';
import { scaleHeight } from '@/theme/scale';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { BankLinkPage, CloseButton } from './BankLinkPage';
import { linkFailed } from './linkFailed';

const purchases: readonly string[] = ['PurchasePartyGiftCard', 'GiftCardAmountEntry'];

/** The end of a link that began in the account set-up or in a purchase. */
export function ACHLinkCompleteV2() {
  const navigation = useNavigation();
  const { response, returnRoute, success = false } = useRoute<'ACHLinkCompleteV2'>().params ?? {};
  const { chosen, saved } = usePrimaryAfterLink(response, 'ACHLinkCompleteV2');
  // Linking a bank is a step of the account set-up: the page loads the challenges anew.
  useChallenges();
  const isLinked = !!response?.bankAccountId || success;

  function goToChallenge() {
    if (returnRoute) openReturnRoute(returnRoute, { forceRefresh: Date.now(), linkACH: true });
    else navigation.goBack();
  }

  return (
    <BankLinkPage
      picture="linked"
      pictureHeight={475}
      contentTop={scaleHeight(200)}
      bar={<CloseButton onPress={goToChallenge} />}
      title={isLinked ? 'Your bank is linked' : linkFailed.title}
      isTitleCentred
      footer={
        <RoundedButton
          isFullWidth
          size="button1"
          presentation="heavy"
          buttonText={
            !isLinked
              ? 'Go back'
              : purchases.includes(returnRoute?.route ?? '')
                ? 'Back to purchase'
                : 'Back to challenge'
          }
          onPress={goToChallenge}
        />
      }
    >
      {!isLinked && (
        <Text center style={typo.p2}>
          {linkFailed.text}
        </Text>
      )}
      {isLinked && saved && (
        <Text center style={typo.p2}>
          {`We've set ${saved.title} ${saved.text} as your preferred funding source. You can always update in the 'Accounts and cards' section.`}
        </Text>
      )}
      {chosen && (
        <Card paddingVertical={0} paddingHorizontal={0}>
          <View style={styles.account}>
            <FundingSourceItem
              paymentMethod={chosen}
              rightElement={
                <View style={styles.marks}>
                  <Icon type="Zelto" name="Check" size={18} />
                  <Icon type="FontAwesome" name="angle-right" size={22} />
                </View>
              }
              onPress={() => navigation.navigate('DisplayPaymentMethodDetails', chosen)}
            />
          </View>
        </Card>
      )}
    </BankLinkPage>
  );
}

const styles = StyleSheet.create({
  // The row brings its own space below.
  account: { paddingTop: 12 },
  marks: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.small },
});
