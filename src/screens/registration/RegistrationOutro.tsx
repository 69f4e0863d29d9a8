import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { PlayedOnce } from '@/components/media/PlayedOnce';
import { LiveRegion } from '@/components/primitives/LiveRegion';
import { layout } from '@/theme/layout';
import animation from '../../../assets/animations/registration-outro.json';

const background = require('../../../assets/images/session/load-registration.jpg') as ImageSourcePropType;

const DURATION_MS = 8000;

/** Fills the screen while the account is created. */
export function RegistrationOutro() {
  return (
    <LiveRegion
      says="Creating your account"
      accessible
      role="status"
      aria-label="Creating your account"
      style={styles.screen}
    >
      <Image source={background} resizeMode="cover" style={[layout.absolute, styles.fill]} />
      <PlayedOnce source={animation} durationMs={DURATION_MS} resizeMode="cover" style={styles.fill} />
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  fill: { width: '100%', height: '100%' },
});
