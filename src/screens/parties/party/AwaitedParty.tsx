/*
 * Fills the screen while there is no party to show, and swaps the waiting state for a retry when
 * the caller sets isLost. It keeps no state of its own: isLost turns the loader off, and both the
 * loader and its NotLoaded child report a retry through the same onRetry. The bar with the round
 * button stands outside the loader, so going back works in either state.
 */
import { StyleSheet, View } from 'react-native';
import { CircleButton } from '@/components/buttons/CircleButton';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { DarkPage } from '@/components/page/DarkPage';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { Loader } from '@/components/panels/Loader';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';

/** In place of a party that has not come yet. Whoever waits long learns why, and can leave at any time. */
export function AwaitedParty({ isLost, onRetry }: { isLost: boolean; onRetry: () => void }) {
  const navigation = useNavigation();
  return (
    <DarkPage>
      <PageSafeArea>
        <View style={styles.bar}>
          <CircleButton hasBackground size="mid" onPress={() => navigation.goBack()} />
        </View>
        <View style={styles.middle}>
          <Loader
            loading={!isLost}
            onRetry={onRetry}
            applyDefaultStyle={false}
            style={styles.wait}
            color={colors.white}
          >
            <NotLoaded onRetry={onRetry} />
          </Loader>
        </View>
      </PageSafeArea>
    </DarkPage>
  );
}

/**
 * The middle takes all height that the bar leaves, which is what centres the loader on the rest of
 * the page.
 */
const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end', paddingTop: size.fixed.extraSmall, paddingHorizontal: size.fixed.small },
  middle: { flex: 1, justifyContent: 'center' },
  wait: { alignItems: 'center' },
});
