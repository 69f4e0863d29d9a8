/*
 * Draws one of several endless animations in a square of the given size. `Spinner` settles the
 * colour and picks the drawing; dots, bars and pulse are animated views, while the rings are SVG
 * arcs in a turning view. The animations are built once when the module loads and shared by all
 * spinners, so only size and colour are worked out per render. `endless` must stay above the
 * constants that call it at load time.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import Svg, { Circle, Path } from 'react-native-svg';
import { useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { arcPath } from '../progress/arc';
import { turning } from '../progress/turning';

/**
 * A new name needs a branch in `Spinner` or an entry in `rings`, otherwise it is drawn as three
 * dots. `Loader` swaps names that begin with "Arc" for "Pulse" outside iOS, so the spelling
 * matters.
 */
export type SpinnerType = 'ThreeBounce' | 'Wave' | 'Circle' | 'Arc' | 'ArcAlt' | 'Pulse';

export interface SpinnerProps {
  type?: SpinnerType;
  size?: number;
  color?: string;
}

/** The moving picture of waiting. It says nothing to screen readers: whoever shows it is "busy". */
export function Spinner({ type = 'ThreeBounce', size = 30, color: ownColor }: SpinnerProps) {
  const { text } = useGround();
  // Without a colour of its own the spinner takes the text colour of the ground it stands on.
  const color = ownColor ?? text;
  return (
    <View style={[layout.center, { width: size, height: size, pointerEvents: 'none' }]}>
      {type === 'Wave' ? (
        <Wave size={size} color={color} />
      ) : type === 'Pulse' ? (
        <Pulse size={size} color={color} />
      ) : type in rings ? (
        <TurningRing ring={type as keyof typeof rings} size={size} color={color} />
      ) : (
        <ThreeBounce size={size} color={color} />
      )}
    </View>
  );
}

type DrawingProps = Required<Omit<SpinnerProps, 'type'>>;

/** Negative delays: every part is in the middle of its movement when the spinner appears. */
const endless = (frames: CSSAnimationProperties['animationName'], seconds: number, delay = 0) =>
  ({
    animationName: frames,
    animationDuration: `${seconds}s`,
    animationDelay: `${delay - seconds}s`,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  }) as CSSAnimationProperties;

const small = { transform: [{ scale: 0.45 }], opacity: 0.5 };
/**
 * A dot swells and shrinks within the first 60% of the cycle and rests small for the remainder.
 * Equal first and last frames let the loop start again without a jump.
 */
const bounce = { '0%': small, '30%': { transform: [{ scale: 1 }], opacity: 1 }, '60%': small, '100%': small };

// A third of the time apart: one of the dots is always large.
const bounces = [0, 0.35, 0.7].map((delay) => endless(bounce, 1.05, delay));

function ThreeBounce({ size, color }: DrawingProps) {
  // Three dots take 0.84 of the width and the row spreads the rest between them. At size 30 a dot
  // is 8.4 wide and each of the two gaps 2.4.
  const dot = { width: size * 0.28, height: size * 0.28, borderRadius: size * 0.14, backgroundColor: color };
  return (
    <View style={[styles.row, { width: size }]}>
      {bounces.map((animation) => (
        <Animated.View key={animation.animationDelay as string} style={[dot, animation]} />
      ))}
    </View>
  );
}

const low = { transform: [{ scaleY: 0.4 }] };
/**
 * Scales the height only, so the bars keep their width and stay centred on the row.
 */
const stretch = { '0%': low, '30%': { transform: [{ scaleY: 1 }] }, '60%': low, '100%': low };

/**
 * Each bar runs 0.15 s behind the one before it, so the wave travels along the row: the first
 * peaks after 0.36 s, the second after 0.51 s. The delays also serve as keys and must differ.
 */
const stretches = [0, 0.15, 0.3, 0.45, 0.6].map((delay) => endless(stretch, 1.2, delay));

function Wave({ size, color }: DrawingProps) {
  // Five bars take 0.6 of the width, which leaves four gaps of 0.1. At size 30 a bar is 3.6 wide
  // and goes from 9.6 to 24 high.
  const bar = { width: size * 0.12, height: size * 0.8, borderRadius: size * 0.06, backgroundColor: color };
  return (
    <View style={[styles.row, { width: size }]}>
      {stretches.map((animation) => (
        <Animated.View key={animation.animationDelay as string} style={[bar, animation]} />
      ))}
    </View>
  );
}

/**
 * The disc is invisible at both ends, first by its scale and then by its opacity, so the restart
 * doesn't show.
 */
const grow = {
  from: { transform: [{ scale: 0 }], opacity: 0.9 },
  to: { transform: [{ scale: 1 }], opacity: 0 },
};

const pulse = endless(grow, 1);

function Pulse({ size, color }: DrawingProps) {
  return (
    <Animated.View
      style={[{ width: size, height: size, borderRadius: size / 2, backgroundColor: color }, pulse]}
    />
  );
}

/** Arcs of a turning ring, as [start, length] in turns, over a faint whole ring. */
const rings = {
  Circle: { arcs: [[0, 0.3]], thickness: 0.16, track: 0.2 },
  Arc: { arcs: [[0, 0.75]], thickness: 0.08, track: 0 },
  ArcAlt: {
    arcs: [
      [0, 0.3],
      [0.5, 0.3],
    ],
    thickness: 0.1,
    track: 0,
  },
} satisfies Record<string, { arcs: [start: number, length: number][]; thickness: number; track: number }>;

function TurningRing({ ring, size, color }: DrawingProps & { ring: keyof typeof rings }) {
  const { arcs, thickness, track } = rings[ring];
  // The lower limit keeps small rings visible: an "Arc" of size 10 would get 0.8 and is drawn with
  // 1.5. At size 30 it gets 2.4.
  const width = Math.max(1.5, size * thickness);
  // Turns the fractions in `rings` into radians: the second arc of "ArcAlt" starts at 0.5 turns,
  // which is π.
  const turn = 2 * Math.PI;
  return (
    <Animated.View style={turning}>
      <Svg width={size} height={size}>
        {track > 0 && (
          <Circle
            cx={size / 2}
            cy={size / 2}
            r={(size - width) / 2}
            stroke={color}
            strokeWidth={width}
            strokeOpacity={track}
            fill="none"
          />
        )}
        {arcs.map(([start = 0, length = 0]) => (
          <Path
            key={start}
            d={arcPath(size, width, start * turn, length * turn)}
            stroke={color}
            strokeWidth={width}
            strokeLinecap="round"
            fill="none"
          />
        ))}
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
