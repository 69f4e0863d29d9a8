import type { Animated, StyleProp, ViewStyle } from 'react-native';

export interface VectorAnimationProps {
  /** An animation file as its JSON. */
  source: object;
  /** From 0 to 1. With it the animation follows the value; without it, it plays by its own clock. */
  progress?: Animated.Value;
  loop?: boolean;
  /** "cover" fills the box and cuts what stands over. */
  resizeMode?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
}
