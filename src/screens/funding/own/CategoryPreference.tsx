/*
 * Shows which merchant category a card is preferred for, with a tip on using the setting. The
 * store gives the category id chosen for the card, and the loaded category list turns that id into
 * a name and a logo. The component changes nothing itself: a press is handed to the caller, which
 * decides where the choice is made.
 */
import { StyleSheet, View } from 'react-native';
import { HelpCenterArticle, intercom } from '@/api/helpCentre';
import { Thumbnail } from '@/components/avatars/Thumbnail';
import { SocialFormEntry } from '@/components/inputs/SocialFormEntry';
import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { Text } from '@/components/primitives/Text';
import { MessageBox } from '@/components/widgets/MessageBox';
import { useMerchantCategoryCodes } from '@/hooks/merchants/useMerchantCategoryCodes';
import { useKnownSources } from '@/store/known';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** The kind of shop at which a credit card pays first. */
export function CategoryPreference({ cardId, onPress }: { cardId: string; onPress: () => void }) {
  // The empty default lets the search below run before the list has come; the row then shows '-'.
  const { merchantCategoryCodeList = [] } = useMerchantCategoryCodes();
  // The record is keyed by card id and holds a category id, so a card without a preference gives
  // undefined, which matches no category.
  const chosen = useKnownSources(({ preferredBankCardMcc }) => preferredBankCardMcc[cardId]);
  const category = merchantCategoryCodeList.find(({ id }) => id === chosen);
  // The list can contain an entry called 'None/Unknown', which is shown as '-' like a missing
  // choice. The logo depends on category alone, so it still appears for that entry.
  const isNamed = category && category.displayDescription !== 'None/Unknown';

  return (
    <SocialFormEntry
      fieldHeader="Category preference"
      value="Make this card your preferred payment method for a specific merchant category."
      numberOfLines={2}
      touchable={false}
      onPress={onPress}
    >
      <MenuButtonItem
        title={isNamed ? category.displayDescription : '-'}
        leftElement={category && <Thumbnail size={28} uri={category.logoUrl} containerStyle={styles.logo} />}
        onPress={onPress}
      />
      <MessageBox theme="gray" style={styles.tip}>
        <Text style={typo.p4Bold}>Pro Tip</Text>
        <Text style={typo.p4}>
          Use this setting with rewards cards that have multipliers to stack the rewards.
        </Text>
        <View style={styles.more}>
          <Text
            role="link"
            style={styles.link}
            onPress={() => void intercom.showArticle(HelpCenterArticle.STACKING_CREDIT_CARD_REWARDS)}
          >
            Learn more
          </Text>
        </View>
      </MessageBox>
    </SocialFormEntry>
  );
}

const styles = StyleSheet.create({
  logo: { marginRight: size.fixed.extraSmall },
  tip: { gap: size.fixed.extraSmall / 2 },
  more: { flexDirection: 'row' },
  link: { ...typo.p4Bold, color: colors.linkText },
});
