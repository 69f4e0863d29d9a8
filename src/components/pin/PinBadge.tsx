/*
 * Draws the round emblem of a PIN pad: a picture if there is one, otherwise a lock on a dark disc,
 * with a progress ring around it when step is given. Everything is sized from ringSize, so the
 * ring and what it encloses scale together.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { securityAndPrivacy } from '@/components/icons/icons';
import { Image } from '@/components/primitives/Image';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { AnimatedCircle, ringSize } from './AnimatedCircle';
import { PIN_LENGTH } from './usePinEntry';

const { CircularLockSmile } = securityAndPrivacy;

interface PinBadgeProps {
  /** Digits of both entries of a new PIN. Without it there is no ring. */
  step?: number;
  /** Shown in place of the lock. */
  picture?: ImageSourcePropType;
}

export function PinBadge({ step, picture }: PinBadgeProps) {
  // The check is against undefined because 0 is a real step: the ring is then mounted with nothing
  // typed, and the lock is dimmed to 0.4. A finished first entry of four digits makes step 4 of 8.
  return (
    <View aria-hidden style={styles.box}>
      {step !== undefined && (
        <View style={StyleSheet.absoluteFill}>
          <AnimatedCircle step={step} maxStep={2 * PIN_LENGTH} />
        </View>
      )}
      {picture ? (
        <Image source={picture} resizeMode="contain" style={styles.picture} />
      ) : (
        <View style={[styles.badge, step === 0 && styles.dim]}>
          <CircularLockSmile width={ringSize * 0.46} height={ringSize * 0.46} />
        </View>
      )}
    </View>
  );
}

const badgeSize = ringSize * 0.84;

const styles = StyleSheet.create({
  box: { ...layout.center, width: ringSize, height: ringSize },
  badge: {
    ...layout.center,
    width: badgeSize,
    height: badgeSize,
    borderRadius: badgeSize / 2,
    backgroundColor: colors.quarla.functional.black_500,
  },
  dim: { opacity: 0.4 },
  picture: { width: badgeSize, height: badgeSize },
});
