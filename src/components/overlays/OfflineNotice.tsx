import { useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { logError } from '@/api/logger';
import { Text } from '@/components/primitives/Text';
import { reachability } from '@/platform/reachability';
import { colors } from '@/theme/colors';

/** A band over the top of the screen while the phone is offline, or does not know whether it is. */
export function OfflineNotice() {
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

  if (!offline) return null;
  return (
    <Pressable style={styles.band} role="alert" onPress={checkConnectivity}>
      <Text style={styles.text}>No Internet Connection</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 100,
    zIndex: 100,
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: colors.primary.color1,
  },
  text: { color: colors.basic.white, fontSize: 18, marginVertical: 20 },
});
