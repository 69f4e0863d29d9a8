/*
 * Draws a like button that holds no state: `count` and `isActive` come in as props, and a press
 * leaves through the `onPress` among the remaining ones.
 */
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { icons } from '@/components/icons/icons';
import { Text } from '@/components/primitives/Text';
import { Touchable, type TouchableProps } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { useGround } from '@/theme/ground';
import { reaction } from './reaction';

/**
 * A caller may replace the label, as `rest` is spread after it, but a passed `style` loses to
 * `reaction.row`.
 */
export interface LikePostProps extends Omit<TouchableProps, 'children'> {
  count?: number;
  isActive?: boolean;
}

/** The heart under a post. Its number shows from the first like on. */
export function LikePost({ count = 0, isActive = false, ...rest }: LikePostProps) {
  const { secondaryText } = useGround();
  const Heart = isActive ? icons.status.HeartFill : icons.status.HeartOutline;
  // Serves as label and as key. With 12 likes an active heart reads "Undo like, 12"; with 0 the
  // number is left out.
  const name = isActive ? 'Undo like' : 'Like';
  return (
    <Touchable accessibilityLabel={count > 0 ? `${name}, ${count}` : name} {...rest} style={reaction.row}>
      {/* Another key for each: so the heart beats when it fills. */}
      <Animated.View key={name} style={isActive && beat}>
        <Heart width={22} height={22} color={isActive ? colors.red_100 : colors.black_300} />
      </Animated.View>
      {count > 0 && (
        <Text textColor={secondaryText} style={reaction.count}>
          {count}
        </Text>
      )}
    </Touchable>
  );
}

/**
 * Plays once per mount, so a post that is already liked beats when it first appears too. It ends
 * at scale 1, the resting size, and so without a jump.
 */
const beat: CSSAnimationProperties = {
  animationName: {
    '0%': { transform: [{ scale: 0.6 }] },
    '50%': { transform: [{ scale: 1.25 }] },
    '100%': { transform: [{ scale: 1 }] },
  },
  animationDuration: '300ms',
  animationTimingFunction: 'ease-out',
};
