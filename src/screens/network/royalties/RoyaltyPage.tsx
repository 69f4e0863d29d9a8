import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { openExternal } from '@/api/openExternal';
import { BackButton } from '@/components/buttons/BackButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { StickyNavBar } from '@/components/headers/StickyNavBar';
import { Page } from '@/components/page/Page';
import { Loader } from '@/components/panels/Loader';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';

interface RoyaltyPageProps {
  loading?: boolean;
  /** In the bar that shows once the page's own head has scrolled away. */
  rightButton?: ReactNode;
  children?: ReactNode;
}

/** The frame of the pages on royalties and the people behind them. */
export function RoyaltyPage({ loading = false, rightButton, children }: RoyaltyPageProps) {
  const { height } = useWindowDimensions();
  return (
    <Page>
      <SmartScroll
        showsVerticalScrollIndicator={false}
        header={<StickyNavBar accessoryLeft={<BackButton />} accessoryRight={rightButton} />}
        showHeaderAfter={90}
        contentContainerStyle={styles.content}
      >
        <Loader
          loading={loading}
          size={40}
          type="Arc"
          color={colors.quarla.functional.black_100}
          applyDefaultStyle={false}
          style={{ ...layout.center, minHeight: 0.9 * height }}
        >
          {children}
        </Loader>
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

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingBottom: size.fixed.extraLarge } });
