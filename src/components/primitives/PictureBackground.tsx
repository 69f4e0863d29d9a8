import type { ReactNode } from 'react';
import {
  type ImageProps,
  type ImageStyle,
  Platform,
  Image as PlatformImage,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

interface PictureBackgroundProps {
  source: ImageProps['source'];
  style?: StyleProp<ViewStyle>;
  pictureStyle?: StyleProp<ImageStyle>;
  children?: ReactNode;
}

/** Content over a picture that covers all of its ground. */
export const PictureBackground = ({ source, style, pictureStyle, children }: PictureBackgroundProps) => (
  <View style={style}>
    <PlatformImage aria-hidden source={source} resizeMode="cover" style={[styles.picture, pictureStyle]} />
    {children}
  </View>
);

const fullSize = Platform.OS === 'web' ? '100%' : undefined;

const styles = StyleSheet.create({
  // A packaged picture brings its own size, which would win over the edges. A browser drops what is undefined, and a phone
  // takes a share of another box.
  picture: { ...StyleSheet.absoluteFill, width: fullSize, height: fullSize },
});
