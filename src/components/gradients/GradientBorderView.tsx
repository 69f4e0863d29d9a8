import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { GradientBorder } from './GradientBorder';
import type { GradientProps } from './GradientView';

const sides = ['Left', 'Right', 'Top', 'Bottom'] as const;

/** The border is painted, not laid out, so its room comes out of the padding. */
function paddings(style: ViewStyle) {
  const padding = (side: (typeof sides)[number]) =>
    Number(style[`border${side}Width`] ?? style.borderWidth ?? 0) +
    Number(style[`padding${side}`] ?? style.padding ?? 0);
  return {
    paddingLeft: padding('Left'),
    paddingRight: padding('Right'),
    paddingTop: padding('Top'),
    paddingBottom: padding('Bottom'),
    // These two would win over the single sides.
    paddingHorizontal: undefined,
    paddingVertical: undefined,
  };
}

/** A view whose border widths are painted with a gradient. */
export function GradientBorderView({
  gradientProps,
  style,
  children,
  ...view
}: ViewProps & { gradientProps: GradientProps }) {
  const flat: ViewStyle = StyleSheet.flatten(style) ?? {};
  const {
    borderWidth,
    borderLeftWidth,
    borderRightWidth,
    borderTopWidth,
    borderBottomWidth,
    ...withoutBorder
  } = flat;
  return (
    <View {...view} style={[withoutBorder, paddings(flat)]}>
      {children}
      <GradientBorder
        gradientProps={gradientProps}
        borderWidth={borderWidth}
        borderLeftWidth={borderLeftWidth}
        borderRightWidth={borderRightWidth}
        borderTopWidth={borderTopWidth}
        borderBottomWidth={borderBottomWidth}
        borderRadius={flat.borderRadius}
        borderTopLeftRadius={flat.borderTopLeftRadius}
        borderTopRightRadius={flat.borderTopRightRadius}
        borderBottomRightRadius={flat.borderBottomRightRadius}
        borderBottomLeftRadius={flat.borderBottomLeftRadius}
      />
    </View>
  );
}
