import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Thumbnail } from '@/components/avatars/Thumbnail';
import { discoverImages } from '@/components/images/discover';
import { PictureBackground } from '@/components/primitives/PictureBackground';
import { Text } from '@/components/primitives/Text';
import { useMerchantCategoryCodes } from '@/hooks/merchants/useMerchantCategoryCodes';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { StackingPage } from './StackingPage';

const steps = [
  {
    picture: discoverImages.AmexAngled,
    title: 'Step 1',
    text: 'Your credit card gives you 5X points on travel, and a home rental counts as travel.',
  },
  {
    picture: discoverImages.ChainLink,
    title: 'Step 2',
    text: 'Link that card to Zelto, and pay for the home rental with Zelto.',
  },
  {
    picture: discoverImages.DoveCoins,
    title: 'Step 3',
    text: 'Zelto tells your card company that you bought travel. You keep the 5X points, and get Zelto’s cashback on top.',
  },
];

/** Cashback on top of a credit card's points. */
export function CardStackingDescription() {
  const { width } = useWindowDimensions();
  const { merchantCategoryCodeList = [] } = useMerchantCategoryCodes();
  const height = (width - 2 * size.fixed.regular) * 0.8;
  return (
    <StackingPage
      theme="multi8"
      picture={discoverImages.WalletWithCards}
      title="Get cashback plus points"
      descriptor={[
        'Zelto works with every rewards credit card, so you keep your card’s category rewards on top of Zelto’s cashback.',
      ]}
    >
      <Text accessibilityRole="header" style={typo.h9}>
        Here’s how it works
      </Text>
      {steps.map(({ picture, title, text }) => (
        <PictureBackground
          key={title}
          source={picture}
          style={[styles.step, { height }]}
          pictureStyle={styles.picture}
        >
          <View style={styles.texts}>
            <Text style={styles.stepTitle}>{title}</Text>
            <Text style={typo.p5}>{text}</Text>
          </View>
        </PictureBackground>
      ))}
      {merchantCategoryCodeList.length > 0 && (
        <View>
          <Text accessibilityRole="header" style={[typo.h9, styles.heading]}>
            Stack Zelto with these categories
          </Text>
          {merchantCategoryCodeList.map(({ id, logoUrl, displayDescription }, index) => (
            <View key={id} style={[styles.category, index > 0 && styles.line]}>
              <Thumbnail uri={logoUrl} size={42} />
              <Text style={[typo.p3, styles.name]}>{displayDescription}</Text>
            </View>
          ))}
        </View>
      )}
    </StackingPage>
  );
}

const styles = StyleSheet.create({
  step: { justifyContent: 'flex-end', padding: size.fixed.extraSmall },
  picture: { borderRadius: 15 },
  // The pictures are too lively to be written on.
  texts: {
    padding: size.fixed.extraSmall,
    borderRadius: 10,
    backgroundColor: colors.quarla.functional.white_opacity_sm,
  },
  stepTitle: { ...typo.h9, textTransform: 'uppercase' },
  heading: { marginBottom: size.fixed.extraSmall },
  category: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.small,
    paddingVertical: size.fixed.extraSmall,
  },
  line: { borderTopWidth: 1, borderTopColor: colors.quarla.functional.black_400 },
  name: { flexShrink: 1 },
});
