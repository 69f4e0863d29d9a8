/*
 * Draws a label and a box as a single checkbox whose state the caller keeps. A press asks for the
 * opposite of `isTicked`, and the box changes when the new value comes back as a prop.
 */
import { StyleSheet, View } from 'react-native';
import { useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { icons } from '../icons/icons';
import { Text } from '../primitives/Text';
import { Touchable } from '../primitives/Touchable';

interface TickBoxProps {
  label: string;
  isTicked: boolean;
  /**
   * Receives the wanted state: a press on a ticked box passes false.
   */
  onChange: (isTicked: boolean) => void;
  /** Of the box. */
  color?: string;
}

/** A choice that counts with the button below it. The words belong to what is pressed. */
export function TickBox({ label, isTicked, onChange, color }: TickBoxProps) {
  const ground = useGround();
  // Colours the border and, when ticked, the fill. The check mark takes the page's colour, so a
  // `color` close to that one would hide it.
  const boxColor = color ?? ground.secondaryText;
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      accessibilityState={{ checked: isTicked }}
      aria-checked={isTicked}
      hitSlop={size.fixed.extraSmall}
      onPress={() => onChange(!isTicked)}
      style={styles.row}
    >
      <Text style={typo.cardBody1}>{label}</Text>
      <View style={[styles.box, { borderColor: boxColor }, isTicked && { backgroundColor: boxColor }]}>
        {isTicked && <icons.navigation.Check width={12} height={12} color={ground.page} />}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { ...layout.row.init, ...layout.center, gap: size.fixed.extraSmall },
  box: { ...layout.center, width: 22, height: 22, borderWidth: 2, borderRadius: 6 },
});
