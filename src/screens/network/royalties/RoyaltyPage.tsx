import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { openExternal } from '@/api/openExternal';
import { BackButton } from '@/components/buttons/BackButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { StickyNavBar } from '@/components/headers/StickyNavBar';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { Page } from '@/components/page/Page';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { Loader } from '@/components/panels/Loader';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';

const { black_100 } = colors.quarla.functional;

interface RoyaltyPageProps {
  loading?: boolean;
  /** Nothing has come to show. */
  hasFailed?: boolean;
  /** Asks again while there is nothing to show. */
  onRetry?: () => void;
  isRefreshing?: boolean;
  onRefresh?: () => void;
  /** In the bar that shows once the page's own head has scrolled away. */
  rightButton?: ReactNode;
  children?: ReactNode;
}

/** The bar of the pages on royalties and the people behind them. */
export const royaltyBar = (rightButton?: ReactNode) => ({
  header: <StickyNavBar accessoryLeft={<BackButton />} accessoryRight={rightButton} />,
  showHeaderAfter: 70,
});

/** The frame of these pages. Their own head brings the way back, and until it is there this does. */
export function RoyaltyPage({
  loading = false,
  hasFailed = false,
  onRetry,
  isRefreshing = false,
  onRefresh,
  rightButton,
  children,
}: RoyaltyPageProps) {
  const { height } = useWindowDimensions();
  if (loading || hasFailed) {
    return (
      <Page>
        <PageSafeArea style={styles.back}>
          <BackButton />
        </PageSafeArea>
        {hasFailed ? (
          <NotLoaded onRetry={onRetry} />
        ) : (
          <Loader
            onRetry={onRetry ?? onRefresh}
            size={40}
            type="Arc"
            color={black_100}
            applyDefaultStyle={false}
            style={{ ...layout.center, minHeight: 0.7 * height }}
          />
        )}
      </Page>
    );
  }
  return (
    <Page>
      <SmartScroll
        showsVerticalScrollIndicator={false}
        refreshControl={onRefresh && <PullToRefresh refreshing={isRefreshing} onRefresh={onRefresh} />}
        {...royaltyBar(rightButton)}
        contentContainerStyle={styles.content}
      >
        {children}
      </SmartScroll>
    </Page>
  );
}

interface LearnButtonProps {
  url: string;
  presentation?: 'light' | 'subtle';
}

/** Opens the help centre in the phone's browser. */
export const LearnButton = ({ url, presentation = 'subtle' }: LearnButtonProps) => (
  <RoundedButton
    presentation={presentation}
    size="button3"
    buttonText="Learn"
    onPress={() => openExternal(url)}
  />
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: size.fixed.extraLarge },
  back: { alignItems: 'flex-start', paddingHorizontal: size.fixed.regular, paddingTop: size.fixed.small },
});
