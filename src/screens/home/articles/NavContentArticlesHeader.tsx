import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { IS_IOS } from '@/utils/device';

export interface NavContentArticlesHeaderProps {
  title?: string;
  /** Floats over the article's head: nothing shows but the way back. */
  mainHeader?: boolean;
}

const USUAL_TOP = IS_IOS ? 50 : 5;

/** An article's bar. It reaches under the status bar, since the page around it does. */
export function NavContentArticlesHeader({ title = '', mainHeader = false }: NavContentArticlesHeaderProps) {
  const { top } = useSafeAreaInsets();
  return (
    <NavBarTop
      title={title}
      alignment="center"
      containerStyle={[
        styles.bar,
        { paddingTop: Math.max(USUAL_TOP, top + 5) },
        mainHeader ? styles.floating : styles.white,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  bar: { paddingBottom: size.fixed.extraSmall, paddingHorizontal: size.fixed.regular },
  white: { backgroundColor: colors.quarla.functional.white },
  floating: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, backgroundColor: 'transparent' },
});
