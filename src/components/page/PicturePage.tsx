import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { Text } from '../primitives/Text';

export interface PicturePageProps {
  picture: ImageSourcePropType;
  /** The picture's own width by its height. */
  pictureRatio: number;
  pictureHeight?: number;
  /** Lies over the picture's upper edge. */
  bar: ReactNode;
  title: string;
  isTitleCentred?: boolean;
  /** Where the title begins. Under the picture unless it is given. */
  contentTop?: number;
  children?: ReactNode;
  footer: ReactNode;
}

const MOST_OF_PAGE = 0.4;

/** A page that begins with a picture across its whole width, and ends with its buttons. */
export function PicturePage({
  picture,
  pictureRatio,
  pictureHeight = 305,
  bar,
  title,
  isTitleCentred = false,
  contentTop,
  children,
  footer,
}: PicturePageProps) {
  const { top } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  // On a low phone the picture leaves room for the words under it.
  const shownHeight =
    contentTop === undefined ? Math.min(pictureHeight, height * MOST_OF_PAGE) : pictureHeight;
  return (
    <View style={styles.page}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.scroll}>
        <View aria-hidden style={[styles.frame, { height: shownHeight }]}>
          <Image
            source={picture}
            resizeMode="cover"
            style={{ width: '100%', height: Math.max(shownHeight, width / pictureRatio) }}
          />
        </View>
        <View style={[styles.content, { marginTop: contentTop ?? shownHeight }]}>
          <Text center={isTitleCentred} accessibilityRole="header" style={typo.h4}>
            {title}
          </Text>
          {children}
        </View>
      </ScrollView>
      <View style={[styles.bar, { top: top + size.fixed.extraSmall }]}>{bar}</View>
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        {footer}
      </SafeAreaView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  scroll: { flexGrow: 1, paddingBottom: size.fixed.regular },
  // What does not fit is cut at the bottom. The picture's height is told in points: a phone would take a percentage of
  // the page, not of this frame.
  frame: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden' },
  content: { gap: size.fixed.regular, padding: size.fixed.regular },
  bar: {
    position: 'absolute',
    left: size.fixed.regular,
    right: size.fixed.regular,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  footer: { gap: size.fixed.small, paddingHorizontal: size.fixed.regular, paddingVertical: size.fixed.small },
});
