/*
 * Shows the gradient components at work: as fills, frames, text and loading placeholders.
 * GradientEffects is static and keeps no state; each sample receives its gradient by theme name,
 * by explicit colours or as props taken from the themes table. Sizes and radii come from the
 * styles at the end, which the gradient components receive through their style props.
 */
import { StyleSheet, Text, View } from 'react-native';
import { BorderGradient } from '@/components/gradients/BorderGradient';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { GradientBorderView } from '@/components/gradients/GradientBorderView';
import { LinearTextGadient } from '@/components/gradients/LinearTextGadient';
import { PaddedGradientBorder } from '@/components/gradients/PaddedGradientBorder';
import { PlaceholderGraidnet } from '@/components/gradients/PlaceholderGraidnet';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { themes } from '@/theme/themes';
import { typo } from '@/theme/typo';
import { Group, Specimen } from '../Specimens';

/**
 * Text is drawn in black_100, the inside of the padded frame is filled with black_500, and white
 * is the border colour of its content.
 */
const { black_100, black_500, white } = colors.quarla.functional;
/**
 * The two stops of the custom gradient, taken from the palette so that the sample follows a change
 * of theme.
 */
const { pink_300, blue_200 } = colors.quarla.gradient;

/**
 * In the custom gradient, colors and locations pair up by index: pink_300 lies at 0, the start,
 * and blue_200 at 1, the end. The two arrays must keep the same length. The angled sample gives a
 * theme with angleDegree instead of a direction.
 */
export function GradientEffects() {
  // GradientBorderView gets its gradient as a ready object of props, while BorderGradient looks
  // one up by theme. The long title is limited to one line to show how gradient text behaves when
  // it is cut. The placeholder rows imitate a list item, an avatar beside two lines, and are
  // repeated twice to look like a list.
  return (
    <>
      <Group row title="Background">
        <Specimen label="primary">
          <GradientBackground style={styles.box} />
        </Specimen>
        <Specimen label="secondary">
          <GradientBackground direction="secondaryGradient" style={styles.box} />
        </Specimen>
        <Specimen label="own colours">
          <GradientBackground
            customGradient={{ colors: [pink_300, blue_200], locations: [0, 1] }}
            style={styles.box}
          />
        </Specimen>
        <Specimen label="at 45 degrees">
          <GradientBackground theme="multi11" angleDegree={45} style={styles.box} />
        </Specimen>
      </Group>
      <Group row title="Frames">
        <Specimen label="circle">
          <BorderGradient isCircle size={64}>
            <Text style={styles.text}>64</Text>
          </BorderGradient>
        </Specimen>
        <Specimen label="frame">
          <BorderGradient theme="dual6" direction="vertical" style={styles.frame}>
            <Text style={styles.text}>Goal met</Text>
          </BorderGradient>
        </Specimen>
        <Specimen label="one side">
          <GradientBorderView gradientProps={themes.multi1.secondaryGradient} style={styles.underline}>
            <Text style={styles.text}>Underlined</Text>
          </GradientBorderView>
        </Specimen>
      </Group>
      <Group title="Padded frame">
        <PaddedGradientBorder
          borderThickness={1.5}
          backgroundColor={black_500}
          style={styles.card}
          contentStyle={[styles.card, styles.cardContent]}
        >
          <Text style={styles.text}>Paid with your gift card balance</Text>
        </PaddedGradientBorder>
      </Group>
      <Group title="Text">
        <LinearTextGadient style={typo.amountDisplay1}>$128.40</LinearTextGadient>
        <LinearTextGadient theme="dual6" gradientDirection="secondaryGradient" style={typo.h3}>
          Party with friends
        </LinearTextGadient>
        <LinearTextGadient theme="multi7" numberOfLines={1} style={typo.h6}>
          A long title that is cut at the end of its only line
        </LinearTextGadient>
      </Group>
      <Group title="While loading">
        {[0, 1].map((row) => (
          <View key={row} style={styles.row}>
            <PlaceholderGraidnet style={styles.avatar} />
            <View style={styles.lines}>
              <PlaceholderGraidnet style={styles.title} />
              <PlaceholderGraidnet style={styles.subtitle} />
            </View>
          </View>
        ))}
      </Group>
    </>
  );
}

/**
 * The underline style sets a bottom border width and no other, which limits the frame to one side.
 * PaddedGradientBorder gets styles.card for both its outer and its content style, so the radius of
 * 15 is shared. The placeholder bars are rounded by half their height: 14 gives 7, and 12 gives 6.
 */
const styles = StyleSheet.create({
  box: { width: 70, height: 70, borderRadius: 16 },
  text: { ...typo.title6, color: black_100 },
  frame: { borderRadius: 12, padding: size.fixed.small },
  underline: { borderBottomWidth: 3, padding: size.fixed.extraSmall },
  card: { borderRadius: 15 },
  cardContent: { padding: size.fixed.regular, borderColor: white },
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.small },
  lines: { flex: 1, gap: size.fixed.extraSmall },
  avatar: { width: 48, height: 48, borderRadius: 24 },
  title: { width: '70%', height: 14, borderRadius: 7 },
  subtitle: { width: '45%', height: 12, borderRadius: 6 },
});
