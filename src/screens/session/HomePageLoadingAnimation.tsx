import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { PlayedOnce } from '@/components/media/PlayedOnce';
import { Page } from '@/components/page/Page';
import { NavigationService } from '@/navigation/NavigationService';
import { system } from '@/platform/system';
import { updates } from '@/platform/updates';
import { setHasBottomNavbarAnimation } from '@/store/actions';
import { store } from '@/store/store';
import animation from '../../../assets/animations/home-page-loading.json';

function openHome() {
  store.dispatch(setHasBottomNavbarAnimation(true));
  // Sign-up had forbidden them.
  updates.allowRestart();
  void NavigationService.reset('DrawerNav');
}

/** What a fresh sign-in sees on its way to the home tab. */
export function HomePageLoadingAnimation() {
  // Behind it lies the sign-in, which is over.
  useEffect(() => system.onHardwareBack(() => true), []);

  return (
    <Page style={styles.page}>
      <PlayedOnce
        source={animation}
        durationMs={3000}
        onEnd={openHome}
        resizeMode="cover"
        style={styles.animation}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%', zIndex: 1 },
  animation: { width: '100%', minHeight: '100%', alignSelf: 'center' },
});
