import { StyleSheet, type ViewStyle } from 'react-native';
import type { BorderShape } from './GradientBorder';
import { type GradientProps, GradientView } from './GradientView';

/** Everything of the box but its content box, which the paddings make as small as the border's inside. */
const onlyThePadding = {
  maskImage: 'linear-gradient(#000 0 0), linear-gradient(#000 0 0)',
  maskClip: 'content-box, border-box',
  maskComposite: 'exclude',
} as ViewStyle;

/** The browser has no masked view; its own masks do the same. */
export function GradientBorder({ gradientProps, ...border }: BorderShape & { gradientProps: GradientProps }) {
  const {
    borderWidth = 0,
    borderTopWidth = borderWidth,
    borderRightWidth = borderWidth,
    borderBottomWidth = borderWidth,
    borderLeftWidth = borderWidth,
    ...radii
  } = border;
  const room = {
    paddingTop: borderTopWidth,
    paddingRight: borderRightWidth,
    paddingBottom: borderBottomWidth,
    paddingLeft: borderLeftWidth,
  };
  return (
    <GradientView
      {...gradientProps}
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, radii, room, onlyThePadding]}
    />
  );
}
