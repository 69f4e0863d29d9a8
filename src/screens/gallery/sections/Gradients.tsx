/*
 * Draws the theme gradients as pairs of swatches, grouped by family. Gradients walks through the
 * families, picks the matching names from themesList and looks each one up in themes, so a new
 * theme with a known prefix appears by itself.
 */
import { StyleSheet, Text, View } from 'react-native';
import { GradientView } from '@/components/gradients/GradientView';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { themes, themesList } from '@/theme/themes';
import { typo } from '@/theme/typo';
import { Group } from '../Specimens';

const { black_100, black_400 } = colors.quarla.functional;

/**
 * The first item is a name prefix, the second the group title: 'multi12' falls under 'multi'. A
 * theme whose name starts with none of these is not shown, and the prefixes must not overlap, or a
 * theme would appear twice.
 */
const families = [
  ['multi', 'Several colours'],
  ['dual', 'Two colours'],
  ['simple', 'Soft'],
  ['card', 'Washes'],
] as const;

/** Each theme with its two gradients: top to bottom on the left, left to right beside it. */
export function Gradients() {
  return families.map(([family, title]) => (
    <Group key={family} row title={title} note="Primary, then secondary gradient">
      {themesList
        .filter((name) => name.startsWith(family))
        .map((name) => (
          <View key={name} style={styles.theme}>
            <View style={styles.pair}>
              <GradientView {...themes[name].primaryGradient} style={styles.primary} />
              <GradientView {...themes[name].secondaryGradient} style={styles.secondary} />
            </View>
            <Text style={styles.name}>{name}</Text>
          </View>
        ))}
    </Group>
  ));
}

/**
 * Must stand before styles, which spreads it as the module loads.
 */
const swatch = { height: 84, borderRadius: 12, borderWidth: 1, borderColor: black_400 } as const;

const styles = StyleSheet.create({
  theme: { width: '47%' },
  pair: { ...layout.row.init, gap: 4, marginBottom: size.fixed.extraSmall / 2 },
  primary: { ...swatch, width: '34%' },
  secondary: { ...swatch, flex: 1 },
  name: { ...typo.caption1, color: black_100 },
});
