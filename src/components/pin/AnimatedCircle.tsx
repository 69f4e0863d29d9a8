/*
 * Draws progress as a gradient circle with a grey arc on top, whose end moves with step while its
 * start stays at 12 o'clock. With maxStep 4, step 0 ends at 449 and covers 359 degrees, step 2
 * ends at 269.5 and bares the right half, and step 4 ends at 90. maxStep has to be above 0, as it
 * divides.
 */
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';
import { quarlaPalette } from '@/theme/quarlaPalette';
import { scaleWidth } from '@/theme/scale';
import { AnimatedArc } from './AnimatedArc';

const BOX = 75;
/**
 * Radius 36 plus half the stroke makes 37, so the ring just touches the box's left and top edges.
 */
const CENTER = { x: 37, y: 37 };
const RADIUS = 36;
const THICKNESS = 2;

const { gradient: hue, functional } = quarlaPalette;
const stops: [number, string][] = [
  [0, hue.blue_300],
  [0.526, hue.periwinkle_100],
  [0.792, hue.mint_200],
  [1, hue.green_100],
];

export const ringSize = scaleWidth(BOX);

/** A coloured ring under a grey one that draws back clockwise from 12 o'clock, step by step. */
export function AnimatedCircle({ step, maxStep }: { step: number; maxStep: number }) {
  // At the last step the arc shrinks to a point, where its square caps could still leave a mark.
  const isFull = step === maxStep;
  return (
    <Svg width={ringSize} height={ringSize} viewBox={`0 0 ${BOX} ${BOX}`}>
      <Defs>
        <LinearGradient id="pin-ring" x1="0" y1="0" x2="0" y2="1">
          {stops.map(([offset, color]) => (
            <Stop key={offset} offset={offset} stopColor={color} />
          ))}
        </LinearGradient>
      </Defs>
      <Circle
        cx={CENTER.x}
        cy={CENTER.y}
        r={RADIUS}
        stroke="url(#pin-ring)"
        strokeWidth={THICKNESS}
        fill="none"
      />
      <AnimatedArc
        center={CENTER}
        radius={RADIUS}
        startDeg={90}
        endDeg={449 - (359 * step) / maxStep}
        strokeWidth={isFull ? 0 : THICKNESS}
        strokeColor={functional.black_450}
      />
    </Svg>
  );
}
