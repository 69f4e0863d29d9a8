/*
 * Keeps both ends of an arc as animated angles and builds the SVG path from them. A changed prop
 * starts a timed move of its angle, and the path follows the shared values without a React render
 * for each frame.
 */
import { useEffect } from 'react';
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import { Path } from 'react-native-svg';

const AnimatedPath = Animated.createAnimatedComponent(Path);

interface AnimatedArcProps {
  center: { x: number; y: number };
  radius: number;
  /** Anticlockwise from 3 o'clock. */
  startDeg: number;
  endDeg: number;
  strokeWidth: number;
  strokeColor: string;
}

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

function useMovingAngle(degrees: number) {
  // Starts at the target, so the arc stands in place at first and moves only on later changes.
  const angle = useSharedValue(toRadians(degrees));
  useEffect(() => {
    angle.set(withTiming(toRadians(degrees)));
  }, [degrees]);
  return angle;
}

/** Part of a circle whose ends move to where they are told, inside a drawing. */
export function AnimatedArc({
  center,
  radius,
  startDeg,
  endDeg,
  strokeWidth,
  strokeColor,
}: AnimatedArcProps) {
  const start = useMovingAngle(startDeg);
  const end = useMovingAngle(endDeg);

  const path = useAnimatedProps(() => {
    const from = start.get();
    const to = end.get();
    // The y axis of SVG points down, so the sine is subtracted: 90 degrees lies above the centre.
    const point = (angle: number) =>
      `${center.x + radius * Math.cos(angle)} ${center.y - radius * Math.sin(angle)}`;
    // The flag picks the longer way round: 90 to 449 spans 359 degrees and gives 1, 90 to 180
    // gives 0. A full 360 would make both ends meet, and SVG then draws no arc.
    const isLarge = to - from > Math.PI ? 1 : 0;
    return { d: `M ${point(from)} A ${radius} ${radius} 0 ${isLarge} 0 ${point(to)}` };
  });

  return (
    <AnimatedPath
      animatedProps={path}
      stroke={strokeColor}
      strokeWidth={strokeWidth}
      strokeLinecap="square"
      fill="none"
    />
  );
}
