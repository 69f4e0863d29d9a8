import { StyleSheet } from 'react-native';
import animation from '../../../assets/animations/start-up-loader.json';
import { PlayedOnce } from '../media/PlayedOnce';

/** The opening animation of the app. It starts the app when it has played; until then nothing else need be there. */
export function Loader({ startApp }: { startApp: () => void }) {
  return <PlayedOnce source={animation} durationMs={3000} onEnd={startApp} style={styles.animation} />;
}

const styles = StyleSheet.create({
  animation: { width: '100%', aspectRatio: animation.w / animation.h },
});
