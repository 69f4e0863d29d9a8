/*
 * Lays out one benefit as a round disc with a drawing in it, beside a title and a text. It keeps
 * no state and takes everything from its props.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import type { IconDrawing } from '@/components/icons/Drawing';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface Props {
  /**
   * A component, not an element. It is renamed to a capitalised `Icon` because JSX reads a
   * lower-case tag as a built-in one.
   */
  icon?: IconDrawing;
  /**
   * Only the width varies, for drawings that are not square; the height stays at 20.
   */
  iconWidth?: number;
  /**
   * Does not replace the icon: if both are given, both are drawn in the disc.
   */
  picture?: ImageSourcePropType;
  title: string;
  text: string;
  /** Of the disc behind the icon. */
  discColor?: string;
}

/** What a card in the phone's wallet is good for. */
export function BenefitRow({ icon: Icon, iconWidth = 20, picture, title, text, discColor = white }: Props) {
  return (
    <View style={styles.row}>
      <View style={[styles.disc, { backgroundColor: discColor }]}>
        {Icon && <Icon width={iconWidth} height={20} color={black_100} />}
        {picture && <Image source={picture} resizeMode="contain" style={styles.picture} />}
      </View>
      <View style={styles.texts}>
        <Text style={typo.title5}>{title}</Text>
        <Text style={typo.cardBody2}>{text}</Text>
      </View>
    </View>
  );
}

/**
 * Can stand below the component, as the default of `discColor` is evaluated when it renders, after
 * the module has loaded.
 */
const { black_100, white } = colors.quarla.functional;

const styles = StyleSheet.create({
  row: { ...layout.row.init, gap: size.fixed.small },
  disc: { ...layout.center, width: 40, height: 40, borderRadius: 20 },
  picture: { width: 26, height: 26 },
  texts: { flex: 1, gap: 4 },
});
