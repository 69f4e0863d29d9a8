/*
 * Lists the merchant categories and lets the member tie a card to one of them, or untie it again.
 * The route parameters identify the card, the store tells which category it has now, and a press
 * sends the change and then leaves the page. The current category carries a check mark, and
 * pressing it is the way to clear the preference.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Thumbnail } from '@/components/avatars/Thumbnail';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { Icon } from '@/components/icons/Icon';
import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { CategoriesNotKnown } from '@/components/merchants/CategoriesNotKnown';
import { PlainPage } from '@/components/page/PlainPage';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { MessageBox } from '@/components/widgets/MessageBox';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useOwnSource } from '@/hooks/funding/useOwnSource';
import { useUpdateBankCardPreferredMcc } from '@/hooks/funding/useUpdateBankCardPreferredMcc';
import { useMerchantCategoryCodes } from '@/hooks/merchants/useMerchantCategoryCodes';
import { useKnownSources } from '@/store/known';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** Ties a credit card to the kind of shop at which it is to pay. */
export function ChoosePreferredCategory() {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  // Looked up from the route parameters and possibly missing, hence the optional access wherever
  // the card is used below.
  const card = useOwnSource(useRoute<'ChoosePreferredCategory'>().params);
  // Kept whole because CategoriesNotKnown is given the complete result of the hook, while the list
  // below needs only the categories.
  const loaded = useMerchantCategoryCodes();
  const { merchantCategoryCodeList = [] } = loaded;
  // The loading flag belongs to the update, not to the category list, whose own state goes to
  // CategoriesNotKnown.
  const { updateBankCardPreferredMcc, loading } = useUpdateBankCardPreferredMcc();
  // Read by the card's id, whereas the update below is sent with its bankCardId. The two are
  // separate fields and must not be swapped.
  const chosen = useKnownSources(({ preferredBankCardMcc }) => preferredBankCardMcc[card?.id ?? '']);

  // Works as a toggle. With category 'a' chosen, pressing 'b' sends 'b' and replaces it, while
  // pressing 'a' again sends null and clears the preference.
  async function choose(categoryId: string) {
    await updateBankCardPreferredMcc(card?.bankCardId ?? '', categoryId === chosen ? null : categoryId);
    // The member may have left during the update; going back without this check would then close
    // whatever page is in front by that time.
    if (navigation.isFocused()) navigation.goBack();
  }

  return (
    <PlainPage>
      <Loader loading={loading}>
        <ScrollView
          alwaysBounceVertical={false}
          contentContainerStyle={[styles.content, { paddingBottom: bottom + size.fixed.large }]}
        >
          <View style={styles.heading}>
            <Text accessibilityRole="header" style={typo.h5}>
              Choose a preferred category
            </Text>
            <Text style={styles.text}>
              {'We’ll make this the default card when you use Zelto at stores from the category you select. '}
            </Text>
          </View>
          <MessageBox theme="gray">
            <Text style={typo.p4}>
              <Text style={typo.p4Bold}>Please note:</Text>
              {
                ' Only one card can be set as the primary card in each merchant category. Assigning this card as the preferred payment method will override any earlier selection for the same category.'
              }
            </Text>
          </MessageBox>
          <View>
            <CategoriesNotKnown {...loaded} />
            {merchantCategoryCodeList.map(({ id, displayDescription, logoUrl }, index) => (
              <Fragment key={id}>
                {index > 0 && <RuleDivider size="sm" />}
                <MenuButtonItem
                  title={displayDescription}
                  leftElement={<Thumbnail size={28} uri={logoUrl} containerStyle={styles.logo} />}
                  rightElement={
                    id === chosen && (
                      <Icon type="Zelto" name="CheckmarkCircle2" size={20} color={colors.green_100} />
                    )
                  }
                  showRightActionIcon={false}
                  onPress={() => void choose(id)}
                />
              </Fragment>
            ))}
          </View>
        </ScrollView>
      </Loader>
    </PlainPage>
  );
}

/**
 * The page's spacing comes from the gap on content, so the heading, the note and the list need no
 * margins of their own; the bottom padding is replaced inline to clear the safe area.
 */
const styles = StyleSheet.create({
  content: { gap: size.fixed.regular, padding: size.fixed.regular },
  heading: { gap: size.fixed.extraSmall },
  text: { ...typo.subtitle3, color: colors.secondaryText },
  logo: { marginRight: size.fixed.extraSmall },
});
