import { StyleSheet, View, type ViewStyle } from 'react-native';
import { type GradientProps, GradientView } from './GradientView';
import { MaskedView } from './MaskedView';

export type BorderShape = Pick<
  ViewStyle,
  | 'borderWidth'
  | 'borderTopWidth'
  | 'borderRightWidth'
  | 'borderBottomWidth'
  | 'borderLeftWidth'
  | 'borderRadius'
  | 'borderTopLeftRadius'
  | 'borderTopRightRadius'
  | 'borderBottomRightRadius'
  | 'borderBottomLeftRadius'
>;

/** A gradient seen only along its parent's border; the inside stays free. */
export function GradientBorder({ gradientProps, ...border }: BorderShape & { gradientProps: GradientProps }) {
  return (
    // A masked view itself would take the presses of what it frames: on Android it has no `pointerEvents`.
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <MaskedView
        style={StyleSheet.absoluteFill}
        maskElement={<View collapsable={false} style={[StyleSheet.absoluteFill, border]} />}
      >
        <GradientView {...gradientProps} style={StyleSheet.absoluteFill} />
      </MaskedView>
    </View>
  );
}
