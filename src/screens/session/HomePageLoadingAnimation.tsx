import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { PlayedOnce } from '@/components/media/PlayedOnce';
import { Page } from '@/components/page/Page';
import { Loader } from '@/components/panels/Loader';
import { NavigationService } from '@/navigation/NavigationService';
import { system } from '@/platform/system';
import { updates } from '@/platform/updates';
import { setHasBottomNavbarAnimation } from '@/store/actions';
import { type RootState, store } from '@/store/store';
import animation from '../../../assets/animations/home-page-loading.json';

function openHome() {
  store.dispatch(setHasBottomNavbarAnimation(true));
  // Sign-up had forbidden them.
  updates.allowRestart();
  void NavigationService.reset('DrawerNav');
}

/** What a fresh sign-in and a change of account see on their way to the home tab. */
export function HomePageLoadingAnimation() {
  const [hasPlayed, setHasPlayed] = useState(false);
  // A change of account comes here before its records do.
  const isLoaded = useSelector(({ accountSeats }: RootState) => !!accountSeats.account.accountId);

  useEffect(() => {
    if (hasPlayed && isLoaded) openHome();
  }, [hasPlayed, isLoaded]);

  // Behind it lies the sign-in, which is over.
  useEffect(() => system.onHardwareBack(() => true), []);

  return (
    <Page style={styles.page}>
      {hasPlayed && !isLoaded ? (
        <Loader text="Opening your account" />
      ) : (
        <PlayedOnce
          source={animation}
          durationMs={3000}
          onEnd={() => setHasPlayed(true)}
          resizeMode="cover"
          style={styles.animation}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%', zIndex: 1 },
  animation: { width: '100%', minHeight: '100%', alignSelf: 'center' },
});
