import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { logError } from '@/api/logger';
import { Text } from '@/components/primitives/Text';
import { useAnnouncement } from '@/hooks/generic/useAnnouncement';
import { reachability } from '@/platform/reachability';
import { SafeAreaBelow } from '@/platform/safeArea';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';

const HEIGHT = 100;

/**
 * The app's screens, with a band over their top while the phone is offline, or does not know whether it is. They begin
 * below it: what stands in their bars is the way out of a page that cannot load.
 */
export function OfflineNotice({ children }: { children?: ReactNode }) {
  const [offline, setOffline] = useState(false);

  useEffect(() => reachability.subscribe(({ connected }) => setOffline(connected !== true)), []);

  useAnnouncement(offline ? 'No Internet Connection' : '');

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
        <Pressable style={styles.band} role="alert" onPress={checkConnectivity}>
          <Text style={styles.text}>No Internet Connection</Text>
        </Pressable>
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
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: colors.primary.color1,
  },
  text: { ...typo.title3, color: colors.basic.white, marginVertical: 20 },
});
