import { StyleSheet } from 'react-native';
import { Loader } from '@/components/panels/Loader';
import { LiveRegion } from '@/components/primitives/LiveRegion';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';

/** In place of a list while it loads. */
export function ListLoader() {
  return (
    <Loader
      applyDefaultStyle={false}
      type="Circle"
      size={42}
      color={colors.black_300}
      style={styles.loader}
    />
  );
}

const FAILED = 'Something went wrong, please try again later';

export function SomethingWentWrong() {
  return (
    <LiveRegion says={FAILED} role="alert">
      <Text center style={styles.error}>
        {FAILED}
      </Text>
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  loader: { alignItems: 'center', marginTop: 200 },
  error: { ...typo.title5, color: colors.red_100, marginTop: 40 },
});
