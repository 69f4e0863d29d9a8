import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Icon } from '@/components/icons/Icon';
import { ListItemAdvance } from '@/components/lists/ListItemAdvance';
import { Card } from '@/components/primitives/Card';
import { Text } from '@/components/primitives/Text';
import { useChallenges, useNavigation, useRoute } from '@/hooks';
import { openReturnRoute } from '@/hooks/app/returnRoute';
import { usePrimaryAfterLink } from '@/hooks/banks/usePrimaryAfterLink';
import { thumbnails } from '@/hooks/funding/paymentPictures';
import type { PaymentMethod } from '@/store/records/funding';
import { scaleHeight } from '@/theme/scale';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { base64Image } from '@/utils/base64Image';
import { getPaymentMethodsSubtitle } from '@/utils/paymentMethodHelpers';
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
        <ChosenAccount
          account={chosen}
          onPress={() => navigation.navigate('DisplayPaymentMethodDetails', chosen)}
        />
      )}
    </BankLinkPage>
  );
}

/** The account that pays from now on. A press shows more of it. */
const ChosenAccount = ({ account, onPress }: { account: PaymentMethod; onPress: () => void }) => (
  <Card paddingVertical={size.fixed.small}>
    <ListItemAdvance
      leftThumbnail={base64Image(account.bank?.logo) ?? thumbnails.bank}
      leftThumbnailStyle={styles.logo}
      title={`${account.title} ${account.text}`}
      subTitle={getPaymentMethodsSubtitle(account)}
      rightElement={
        <View style={styles.marks}>
          <Icon type="Zelto" name="Check" size={18} />
          <Icon type="FontAwesome" name="angle-right" size={22} />
        </View>
      }
      onPress={onPress}
    />
  </Card>
);

const styles = StyleSheet.create({
  logo: { width: 30, height: 30, borderRadius: 15 },
  marks: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.small },
});
