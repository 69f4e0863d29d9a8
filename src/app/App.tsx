import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { Alerts } from '@/components/alerts/Alerts';
import { BannerPlace } from '@/components/alerts/BannerLayer';
import { touchWatch } from '@/components/alerts/touches';
import { BottomSheetV2 } from '@/components/appSheet/BottomSheetV2';
import { ModalTurns } from '@/components/modals/ModalTurns';
import { Coverable } from '@/components/overlays/Cover';
import { OfflineNotice } from '@/components/overlays/OfflineNotice';
import { OverlayLoaderProvider } from '@/components/overlays/OverlayLoaderProvider';
import { useMayBegin } from '@/hooks/app/useMayFill';
import type { FirstRoute } from '@/hooks/session/resumeSession';
import RootNavigator from '@/navigation/RootNavigator';
import { deviceInfo } from '@/platform/deviceInfo';
import { monitoring } from '@/platform/monitoring';
import { SafeArea } from '@/platform/safeArea';
import { screen } from '@/platform/screen';
import { store } from '@/store/store';
import { ErrorHandler } from './ErrorHandler';
import { GraphqlProvider } from './GraphqlProvider';
import { datadogConfig } from './monitoringConfig';
import { runMountSteps } from './mountSteps';
import { PersistGate } from './PersistGate';
import { AppInitialize } from './useAppInitialize';

export function App() {
  const [appReady, setAppReady] = useState(false);

  useEffect(() => {
    const startApp = () => {
      setAppReady(true);
      screen.showStatusBar(deviceInfo.os === 'ios' ? 'white' : undefined);
    };
    void runMountSteps().then(startApp);
  }, []);

  return (
    <monitoring.Provider config={datadogConfig}>
      <GestureHandlerRootView style={styles.fill}>
        <SafeArea>
          <ErrorHandler>
            <Provider store={store}>
              <PersistGate>
                {(firstRoute) => (
                  <GraphqlProvider>
                    {appReady && <Screens firstRoute={firstRoute} />}
                    <BesideScreens />
                  </GraphqlProvider>
                )}
              </PersistGate>
            </Provider>
          </ErrorHandler>
        </SafeArea>
      </GestureHandlerRootView>
    </monitoring.Provider>
  );
}

/** What links, notifications and the member's account need comes after the first screen. */
const BesideScreens = () => useMayBegin() && <AppInitialize />;

function Screens({ firstRoute }: { firstRoute?: FirstRoute }) {
  return (
    <View {...touchWatch} style={styles.fill}>
      <Coverable>
        <OverlayLoaderProvider>
          <Alerts />
          <ModalTurns>
            <OfflineNotice>
              <screen.Frame>
                <RootNavigator firstRoute={firstRoute} />
              </screen.Frame>
            </OfflineNotice>
          </ModalTurns>
        </OverlayLoaderProvider>
        <BottomSheetV2 />
      </Coverable>
      <BannerPlace />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
