import { StyleSheet } from 'react-native';
import { NavBarTop } from '@/components/headers/NavBarTop';

/** Back and help, over a page's picture. */
export const PictureBar = () => <NavBarTop hasHelp containerStyle={styles.bar} />;

const styles = StyleSheet.create({
  bar: { flex: 1, paddingVertical: 0, paddingHorizontal: 0, backgroundColor: 'transparent' },
});
