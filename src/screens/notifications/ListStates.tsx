import { StyleSheet } from 'react-native';
import { Loader } from '@/components/panels/Loader';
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

export function SomethingWentWrong() {
  return (
    <Text center role="alert" style={styles.error}>
      Something went wrong, please try again later
    </Text>
  );
}

const styles = StyleSheet.create({
  loader: { alignItems: 'center', marginTop: 200 },
  error: { ...typo.title5, color: colors.red_100, marginTop: 40 },
});
