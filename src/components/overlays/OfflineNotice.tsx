import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { logError } from '@/api/logger';
import { LiveRegion } from '@/components/primitives/LiveRegion';
import { Text } from '@/components/primitives/Text';
import { reachability } from '@/platform/reachability';
import { SafeAreaBelow } from '@/platform/safeArea';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';

const HEIGHT = 100;
const OFFLINE = 'No Internet Connection';

/**
 * The app's screens, with a band over their top while the phone is offline, or does not know whether it is. They begin
 * below it: what stands in their bars is the way out of a page that cannot load.
 */
export function OfflineNotice({ children }: { children?: ReactNode }) {
  const [offline, setOffline] = useState(false);

  useEffect(() => reachability.subscribe(({ connected }) => setOffline(connected !== true)), []);

  const checkConnectivity = async () => {
    try {
      const { connected } = await reachability.fetch();
      setOffline(connected !== true);
    } catch (error) {
      logError(error, { fileName: 'nointernet', functionName: 'checkConnectivity' });
    }
  };

  return (
    <>
      <SafeAreaBelow top={offline ? HEIGHT : 0}>{children}</SafeAreaBelow>
      {offline && (
        <LiveRegion says={OFFLINE} role="alert" style={styles.band}>
          <Pressable role="button" onPress={checkConnectivity} style={styles.button}>
            <Text style={styles.text}>{OFFLINE}</Text>
          </Pressable>
        </LiveRegion>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: HEIGHT,
    zIndex: 100,
    backgroundColor: colors.primary.color1,
  },
  button: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  text: { ...typo.title3, color: colors.basic.white, marginVertical: 20 },
});
