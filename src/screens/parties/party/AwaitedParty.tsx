import { StyleSheet, View } from 'react-native';
import { CircleButton } from '@/components/buttons/CircleButton';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { DarkPage } from '@/components/page/DarkPage';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { Loader } from '@/components/panels/Loader';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';

/** In place of a party that has not come yet. Without a connection the member learns why, and can leave. */
export function AwaitedParty({ isLost, onRetry }: { isLost: boolean; onRetry: () => void }) {
  const navigation = useNavigation();
  if (!isLost) {
    return (
      <DarkPage>
        <Loader color={colors.white} />
      </DarkPage>
    );
  }
  return (
    <DarkPage>
      <PageSafeArea>
        <View style={styles.bar}>
          <CircleButton hasBackground size="mid" onPress={() => navigation.goBack()} />
        </View>
        <View style={styles.middle}>
          <NotLoaded onRetry={onRetry} />
        </View>
      </PageSafeArea>
    </DarkPage>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end', paddingTop: size.fixed.extraSmall, paddingHorizontal: size.fixed.small },
  middle: { flex: 1, justifyContent: 'center' },
});
