/*
 * Draws an animation with the native player, wrapped by Animated so that a given progress value
 * can drive it, with autoplay and looping then off.
 */
import LottieView, { type AnimationObject } from 'lottie-react-native';
import { Animated } from 'react-native';
import type { VectorAnimationProps } from './types';

const AnimatedLottie = Animated.createAnimatedComponent(LottieView);

export function VectorAnimation({ source, progress, loop = true, ...rest }: VectorAnimationProps) {
  return (
    <AnimatedLottie
      {...rest}
      source={source as AnimationObject}
      progress={progress}
      autoPlay={!progress}
      loop={!progress && loop}
    />
  );
}
