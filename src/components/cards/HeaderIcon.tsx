/*
 * Centres one thumbnail in a row and hands the caller's styles on to it.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { Thumbnail, type ThumbnailProps } from '../avatars/Thumbnail';

interface HeaderIconProps {
  thumbnail: ThumbnailProps['uri'];
  size?: number;
  thumbnailContainerStyle?: ThumbnailProps['containerStyle'];
  thumbnailStyle?: ThumbnailProps['style'];
}

/** The round picture above the text of a verification page. */
export function HeaderIcon({
  thumbnail,
  size = 76,
  thumbnailContainerStyle,
  thumbnailStyle,
}: HeaderIconProps) {
  // The border is white on any ground, and no prop of this component sets its colour. The row does
  // the centring and keeps 7 free above and below, so `thumbnailContainerStyle` affects the
  // picture's own box, not this spacing.
  return (
    <View style={styles.row}>
      <Thumbnail
        uri={thumbnail}
        size={size}
        customBorderColor={colors.white}
        containerStyle={thumbnailContainerStyle}
        style={thumbnailStyle}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...layout.row.init, ...layout.row.hCenter, marginVertical: 7 },
});
