import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { heldPinToken, sessionToken } from '@/hooks/security/heldToken';
import { RoundedButton, type RoundedButtonProps } from './RoundedButton';

/** A sheet or page slides in for a quarter of a second, and then has lain still for a whole one. */
const READABLE_AFTER_MS = 1250;

/**
 * Confirms the payment that a sheet or page sums up. It lies where "Review" was: while a proven PIN still counts, a second
 * tap there would pay what nobody has read. Then it takes no tap before that has lain still for a second, at first and each
 * time that it could not be paid for a while: the limits of another funding source may have lowered the amount.
 */
export function PayButton({ disabled = false, loading = false, ...button }: RoundedButtonProps) {
  const [isReadable, setIsReadable] = useState(false);
  /** Whoever still taps where "Review" was has not begun to read. */
  const [earlyTaps, setEarlyTaps] = useState(0);
  const isWaiting = disabled || loading;

  useEffect(() => {
    if (isWaiting) return setIsReadable(false);
    if (!heldPinToken() && !sessionToken()) return setIsReadable(true);
    const timer = setTimeout(() => setIsReadable(true), READABLE_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isWaiting, earlyTaps]);

  return (
    <View
      style={styles.fullWidth}
      onStartShouldSetResponderCapture={() => {
        if (!isReadable) setEarlyTaps((count) => count + 1);
        return false;
      }}
    >
      <RoundedButton
        isFullWidth
        size="button1"
        presentation="gradient-horizontal"
        {...button}
        loading={loading}
        disabled={disabled || !isReadable}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fullWidth: { width: '100%' } });
