import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Page } from '@/components/page/Page';
import { NavigationService } from '@/navigation/NavigationService';
import { system } from '@/platform/system';
import { updates } from '@/platform/updates';
import { VectorAnimation } from '@/platform/vectorAnimation';
import { setHasBottomNavbarAnimation } from '@/store/actions';
import animation from '../../../assets/animations/home-page-loading.json';

const DURATION_MS = 3000;

/** What a fresh sign-in sees on its way to the home tab. */
export function HomePageLoadingAnimation() {
  const dispatch = useDispatch();
  const [progress] = useState(() => new Animated.Value(0));

  // Behind it lies the sign-in, which is over.
  useEffect(() => system.onHardwareBack(() => true), []);

  useEffect(() => {
    const drive = Animated.timing(progress, {
      toValue: 1,
      duration: DURATION_MS,
      useNativeDriver: true,
      isInteraction: false,
    });
    drive.start(({ finished }) => {
      if (!finished) return;
      dispatch(setHasBottomNavbarAnimation(true));
      // Sign-up had forbidden them.
      updates.allowRestart();
      void NavigationService.reset('DrawerNav');
    });
    return () => drive.stop();
  }, [dispatch, progress]);

  return (
    <Page style={styles.page}>
      <VectorAnimation source={animation} progress={progress} resizeMode="cover" style={styles.animation} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%', zIndex: 1 },
  animation: { width: '100%', minHeight: '100%', alignSelf: 'center' },
});
