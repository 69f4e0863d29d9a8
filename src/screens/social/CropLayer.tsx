import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PictureCrop } from '@/components/media/PictureCrop';
import { Cover } from '@/components/overlays/Cover';
import { useLightStatusBar } from '@/components/page/useLightStatusBar';
import { useSteady } from '@/hooks/generic/useSteady';
import type { Cropping } from '@/hooks/social/useAvatarChange';
import { system } from '@/platform/system';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';

/**
 * Lies over the page, and is no window of its own: an iPhone opens none while the one closes in which the picture was
 * picked.
 */
export function CropLayer({ picture, onDone, onCancel, isBusy }: Cropping) {
  const cancel = useSteady(() => {
    if (!isBusy) onCancel();
    return true;
  });
  useEffect(() => system.onHardwareBack(cancel), []);
  useLightStatusBar();
  const navigation = useNavigation();
  useEffect(() => {
    // A drag from the left edge would move the page away, or else the navigator in which it lies.
    const letSwipe = (gestureEnabled: boolean) => {
      for (let page: typeof navigation | undefined = navigation; page; page = page.getParent()) {
        page.setOptions({ gestureEnabled });
      }
    };
    letSwipe(false);
    return () => letSwipe(true);
  }, []);
  return (
    <Cover>
      <View accessibilityViewIsModal aria-modal role="dialog" aria-label="Your picture" style={styles.layer}>
        <PictureCrop picture={picture} onDone={onDone} onCancel={onCancel} isBusy={isBusy} />
      </View>
    </Cover>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...layout.absolute,
    justifyContent: 'center',
    backgroundColor: colors.quarla.functional.black_100,
  },
});
