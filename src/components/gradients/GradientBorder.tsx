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
    <MaskedView
      style={StyleSheet.absoluteFill}
      pointerEvents="none"
      maskElement={
        <View collapsable={false} pointerEvents="none" style={[StyleSheet.absoluteFill, border]} />
      }
    >
      <GradientView {...gradientProps} pointerEvents="none" style={StyleSheet.absoluteFill} />
    </MaskedView>
  );
}
