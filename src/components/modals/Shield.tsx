import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Within this time a second tap is half of a double tap, and nobody has read what lies under the finger now. */
const DOUBLE_TAP_MS = 500;

/**
 * Lies over a window or sheet that has just opened. The second tap of a double tap was meant for the button that opened
 * it, and would close it again, or meet the button that pays.
 */
export function Shield() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View aria-hidden onStartShouldSetResponder={() => true} style={StyleSheet.absoluteFill} />;
}
