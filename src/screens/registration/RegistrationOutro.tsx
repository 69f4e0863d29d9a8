import { useEffect, useState } from 'react';
import { Animated, Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { VectorAnimation } from '@/platform/vectorAnimation';
import { layout } from '@/theme/layout';
import animation from '../../../assets/animations/registration-outro.json';

const background = require('../../../assets/images/session/load-registration.jpg') as ImageSourcePropType;

const DURATION_MS = 8000;

/** Fills the screen while the account is created. */
export function RegistrationOutro() {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const drive = Animated.timing(progress, {
      toValue: 1,
      duration: DURATION_MS,
      useNativeDriver: true,
      isInteraction: false,
    });
    drive.start();
    return () => drive.stop();
  }, [progress]);

  return (
    <View accessible role="status" aria-label="Creating your account" style={styles.screen}>
      <Image source={background} resizeMode="cover" style={[layout.absolute, styles.fill]} />
      <VectorAnimation source={animation} progress={progress} resizeMode="cover" style={styles.fill} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  fill: { width: '100%', height: '100%' },
});
