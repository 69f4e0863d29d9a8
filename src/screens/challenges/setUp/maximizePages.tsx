/*
 * Holds the pages of the identity step's pager as data, together with the box of benefits that the
 * first one shows. The screen maps over the list in this order and spreads each entry into
 * `GenericFiveDollarInformation`, while the background gets the whole list and the scroll
 * position. The length of the list also sets the number of dots, so a page is added or removed
 * here alone. Titles serve as React keys there and must differ from each other.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { challengeImages } from '@/components/images/challenges';
import { PictureBackground } from '@/components/primitives/PictureBackground';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import type { ThemeChoice } from '@/theme/themes';
import { typo } from '@/theme/typo';
import type { InformationProps } from './GenericFiveDollarInformation';

export interface MaximizePage extends InformationProps {
  /** Covers the whole screen while the page shows. Without it and a theme that is black. */
  bgImage?: ImageSourcePropType;
  theme?: ThemeChoice;
}

/**
 * Each text is also the key of its row, so no two may be alike.
 */
const benefits = ['Unlock digital cards', 'Higher spend limits', 'Get paid faster', 'Deposit cash'];

/**
 * The shade comes before the rows because later siblings are drawn on top: it darkens the picture
 * but not the text. A line is drawn above each row but the first, which makes three lines for four
 * benefits.
 */
const Benefits = () => (
  <PictureBackground source={challengeImages.Space} blurRadius={12} style={styles.box}>
    <View style={styles.shade} />
    {benefits.map((benefit, index) => (
      <View key={benefit} style={[styles.row, index > 0 && styles.line]}>
        <Text textColor={colors.white} style={[typo.title4, styles.benefit]}>
          {benefit}
        </Text>
        <Icon type="Zelto" name="Check" size={18} color={colors.white} />
      </View>
    ))}
  </PictureBackground>
);

/** What members can do once they have proven who they are. */
export const maximizePages: MaximizePage[] = [
  {
    title: 'Maximize your experience.',
    bgImage: challengeImages.Space,
    theme: 'multi5',
    light: true,
    extraContent: <Benefits />,
  },
  {
    title: 'Earn everywhere',
    description: 'Get access to 1.5% everywhere Visa® is accepted. No credit check needed.',
    image: challengeImages.TiedCard,
    light: true,
  },
  {
    title: 'Get paid faster',
    description: 'When your pals pay up, the funds instantly and automatically land in your Zelto balance.',
    image: challengeImages.Slingshot,
    light: true,
  },
  {
    title: 'Deposit cash',
    description: 'Fuel up your Zelto balance. Then use it to pay friends and earn at your favorite stores. ',
    image: challengeImages.Wallet,
    light: true,
  },
];

/**
 * The box clips its content, as the picture and the shade would otherwise show square corners
 * outside the rounded border.
 */
const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    marginTop: size.fixed.regular,
    paddingHorizontal: size.fixed.regular,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 20,
    overflow: 'hidden',
  },
  shade: {
    ...StyleSheet.absoluteFill,
    backgroundColor: colors.quarla.functional.pure_black_half_transparent,
  },
  row: { ...layout.row.init, ...layout.row.vCenter, paddingVertical: size.fixed.small },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.quarla.functional.black_250 },
  benefit: { flex: 1 },
});
