import { StyleSheet } from 'react-native';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { PageSafeArea } from '../page/PageSafeArea';
import { TopNavigation, type TopNavigationProps } from './TopNavigation';

interface StickyNavBarProps
  extends Pick<TopNavigationProps, 'accessoryLeft' | 'accessoryCenter' | 'accessoryRight'> {
  /** Changes nothing: the page that scrolls under it keeps it in its place. */
  isSticky?: boolean;
}

/** The bar that fades in over a long page whose own bar has scrolled away. */
export function StickyNavBar({ accessoryLeft, accessoryCenter, accessoryRight }: StickyNavBarProps) {
  return (
    <PageSafeArea style={styles.bar}>
      <TopNavigation
        accessoryLeft={accessoryLeft}
        accessoryCenter={accessoryCenter}
        accessoryRight={accessoryRight}
      />
    </PageSafeArea>
  );
}

const styles = StyleSheet.create({
  bar: {
    // As on every other bar: the way back stays where it was.
    paddingVertical: size.fixed.extraSmall,
    paddingHorizontal: size.fixed.regular,
    backgroundColor: colors.quarla.functional.white,
  },
});
