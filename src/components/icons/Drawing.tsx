import type { ComponentType } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useGround } from '@/theme/ground';
import { type Shape, type ShapeName, shapes } from './shapes';

export interface DrawingProps {
  /** Its `width` and `height` win over the properties, its `color` is the tint when none is given. */
  style?: StyleProp<TextStyle>;
  width?: number | string;
  height?: number | string;
  color?: ColorValue;
}

export type IconDrawing = ComponentType<DrawingProps>;

const GRID = 24;

/** A component that draws one of the app's shapes in any size and colour. */
export function drawing(shape: ShapeName | Shape, defaultColor?: ColorValue): IconDrawing {
  const {
    box = `0 0 ${GRID} ${GRID}`,
    line,
    fill,
  }: Shape = typeof shape === 'string' ? shapes[shape] : shape;
  // biome-ignore lint/correctness/noComponentHookFactories: runs once for each shape, when the module loads
  return function Drawing({ style, width = GRID, height = GRID, color, ...rest }) {
    const ground = useGround();
    const {
      color: styleColor,
      width: styleWidth,
      height: styleHeight,
      ...flat
    } = StyleSheet.flatten(style) ?? {};
    const tint = color ?? styleColor ?? defaultColor ?? ground.text;
    return (
      <Svg
        viewBox={box}
        width={(styleWidth as number | undefined) ?? width}
        height={(styleHeight as number | undefined) ?? height}
        {...rest}
        style={flat}
      >
        {fill ? <Path d={fill} fill={tint} fillRule="evenodd" /> : null}
        {line ? (
          <Path
            d={line}
            fill="none"
            stroke={tint}
            strokeWidth={1.8}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        ) : null}
      </Svg>
    );
  };
}
