/*
 * Shows how the linking of a bank ended and leads the member on. The outcome, the title and the
 * accounts come from useLinkEnd, as does leave, which the close button and the footer button both
 * call. After a failure the page shows LINK_FAILURE and "Go back"; after a success the button is
 * worded by wayOn.
 */
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { FundingSourceItem } from '@/components/funding/FundingSourceItem';
import { Icon } from '@/components/icons/Icon';
import { Card } from '@/components/primitives/Card';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import type { ReturnRoute } from '@/hooks/app/returnRoute';
import { useChallenges } from '@/hooks/challenges/useChallenges';
import { linkedName } from '@/hooks/funding/methodTitles';
import { scaleHeight } from '@/theme/scale';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { BankLinkPage, CloseButton } from './BankLinkPage';
import { isOfPurchase, isOfSetUp, LINK_FAILURE, useLinkEnd } from './useLinkEnd';

/**
 * Gives only the words of the button; where it leads is up to leave, so the two have to agree. A
 * route that belongs neither to the set-up nor to a purchase reads "Continue".
 */
function wayOn(returnRoute?: ReturnRoute): string {
  if (isOfSetUp(returnRoute)) return 'Back to challenge';
  return isOfPurchase(returnRoute) ? 'Back to purchase' : 'Continue';
}

/** The end of a link that began in the account set-up or in a purchase. */
export function ACHLinkCompleteV2() {
  const navigation = useNavigation();
  // The two accounts are independent: saved brings the sentence on the preferred source, and
  // chosen brings the row that opens the account's details. Either can be missing, and its part of
  // the page is then left out.
  const { isLinked, title, chosen, saved, returnRoute, leave } = useLinkEnd('ACHLinkCompleteV2');
  // Linking a bank is a step of the account set-up: the page loads the challenges anew.
  useChallenges();

  return (
    <BankLinkPage
      picture="linked"
      pictureHeight={475}
      contentTop={scaleHeight(200)}
      bar={<CloseButton onPress={leave} />}
      title={title}
      isTitleCentred
      footer={
        <RoundedButton
          isFullWidth
          size="button1"
          presentation="heavy"
          buttonText={isLinked ? wayOn(returnRoute) : 'Go back'}
          onPress={leave}
        />
      }
    >
      {!isLinked && (
        <Text center style={typo.p2}>
          {LINK_FAILURE}
        </Text>
      )}
      {isLinked && saved && (
        <Text center style={typo.p2}>
          {`We've set ${linkedName(saved)} as your preferred funding source. You can always update in the 'Accounts and cards' section.`}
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
