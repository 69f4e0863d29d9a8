/*
 * Draws the bar with the title and the way back. The safe area pads its top edge alone, and the
 * drawer stays off unless asked for.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { HeaderNavigation } from '@/components/headers/HeaderNavigation';
import { colors } from '@/theme/colors';

export const RemoveAccountsHeader = ({ drawer = false }: { drawer?: boolean }) => (
  <SafeAreaView edges={['top']} style={styles.bar}>
    <HeaderNavigation isGoBack drawer={drawer} hasFiveDollar={false} title="Remove accounts" />
  </SafeAreaView>
);

const styles = StyleSheet.create({
  bar: { paddingHorizontal: '5%', backgroundColor: colors.white },
});
