/*
 * Lists the merchant categories as radio buttons and marks the one that the store holds as
 * preferred. A press hands the category to preferCategory, and the mark moves when the store's id
 * changes, not through any state kept here. The footer's button only leaves the page.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/buttons/Button';
import { Divider } from '@/components/dividers/Divider';
import { Icon } from '@/components/icons/Icon';
import { Row } from '@/components/lists/Row';
import { CategoriesNotKnown } from '@/components/merchants/CategoriesNotKnown';
import { PageFooter } from '@/components/page/PageFooter';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { preferCategory } from '@/hooks/merchants/preferredCategory';
import { useMerchantCategoryCodes } from '@/hooks/merchants/useMerchantCategoryCodes';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** The kind of shop whose gift cards the member likes best. Each choice is saved when it is made. */
export function PreferredCategorySelection() {
  const navigation = useNavigation();
  // Kept whole because CategoriesNotKnown takes everything the hook returns, while the rows need
  // only the list.
  const loaded = useMerchantCategoryCodes();
  // The empty default lets the page draw its frame before there is a list.
  const { merchantCategoryCodeList = [] } = loaded;
  // The single source for the marks. At most one id can match, so no code is needed to switch the
  // former choice off.
  const preferredId = useSelector(({ user }: RootState) => user.preferredMerchantCategory.id);
  // A category without a description would be a row without a label. Filtering comes before the
  // rows are numbered, so the first one drawn has index 0 and gets no divider above it, even if
  // the list began with a nameless one.
  const categories = merchantCategoryCodeList.filter(({ displayDescription }) => !!displayDescription);
  // The roles and the checked state tell a screen reader what the marks show to the eye, so both
  // must come from the same comparison with preferredId.
  return (
    <PlainPage title="Gift Card Category" alignment="center">
      <ScrollView role="radiogroup" aria-label="Gift Card Category" contentContainerStyle={styles.list}>
        <CategoriesNotKnown {...loaded} />
        {categories.map((category, index) => (
          <Fragment key={category.id}>
            {index > 0 && <Divider reset />}
            <Row
              accessibilityRole="radio"
              accessibilityState={{ checked: category.id === preferredId }}
              containerStyle={styles.row}
              onPress={() => void preferCategory(category)}
              right={<Mark isOn={category.id === preferredId} />}
            >
              <Text style={typo.title4}>{category.displayDescription}</Text>
            </Row>
          </Fragment>
        ))}
      </ScrollView>
      <PageFooter hasGradient>
        <Button title="Done" theme="primary2" onPress={() => navigation.goBack()} />
      </PageFooter>
    </PlainPage>
  );
}

/**
 * Either form sits in the same box, so the text beside it does not shift when the choice changes.
 */
const Mark = ({ isOn }: { isOn: boolean }) => (
  <View style={styles.mark}>
    {isOn ? (
      <Icon type="Zelto" name="RadioButtonOn" size={25} color={colors.green_100} />
    ) : (
      <View style={styles.circle} />
    )}
  </View>
);

/**
 * The box of mark is as large as the icon, 25, and centres the smaller circle of 20. The circle's
 * radius is half its width, which keeps it round.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: size.fixed.regular, paddingBottom: size.fixed.large },
  row: { minHeight: 70, gap: size.fixed.small },
  mark: { ...layout.center, width: 25, height: 25 },
  circle: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.quarla.functional.black_300,
  },
});
