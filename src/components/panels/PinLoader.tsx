import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';
import { Text } from '../primitives/Text';
import { Loader } from './Loader';

const textShownFor = 1500;

export interface PinLoaderProps {
  text?: string;
  /** Accepted for the PIN pad's sake: it shows this only while it waits. */
  loading?: boolean;
}

/** The PIN pad's waiting state: a text first, then a spinner. */
export function PinLoader({ text = 'Generating code' }: PinLoaderProps) {
  const [showsText, setShowsText] = useState(true);

  useEffect(() => {
    const timer = setTimeout(() => setShowsText(false), textShownFor);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.column}>
      {showsText ? (
        <Text center textColor={colors.green_100} style={typo.c2}>
          {text}
        </Text>
      ) : (
        <Loader color={colors.green_100} size={25} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { ...layout.center, width: 100, paddingBottom: 20 },
});
