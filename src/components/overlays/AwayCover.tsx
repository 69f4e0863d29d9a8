import { StyleSheet, View } from 'react-native';
import { useIsAppActive } from '@/hooks/app/useIsAppActive';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';

/**
 * The last thing on a page with secrets: lies over it for as long as another app is in front, so that the phone's picture of the
 * page, which it shows among the open apps, tells nothing.
 */
export const AwayCover = () => (useIsAppActive() ? null : <View testID="away-cover" style={styles.cover} />);

const styles = StyleSheet.create({ cover: { ...layout.absolute, backgroundColor: colors.white } });
