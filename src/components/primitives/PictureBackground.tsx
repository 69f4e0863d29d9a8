import type { ReactNode } from 'react';
import {
  type ImageProps,
  type ImageStyle,
  Image as PlatformImage,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

interface PictureBackgroundProps {
  source?: ImageProps['source'] | null;
  style?: StyleProp<ViewStyle>;
  pictureStyle?: StyleProp<ImageStyle>;
  blurRadius?: number;
  children?: ReactNode;
}

/** Content over a picture that covers all of its ground. */
export const PictureBackground = ({
  source,
  style,
  pictureStyle,
  blurRadius,
  children,
}: PictureBackgroundProps) => (
  <View style={style}>
    {source && (
      <View style={StyleSheet.absoluteFill}>
        <PlatformImage
          aria-hidden
          source={source}
          resizeMode="cover"
          blurRadius={blurRadius}
          style={[styles.picture, pictureStyle]}
        />
      </View>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  // A packaged picture brings its own size, which would win over edges. Phones take shares of a frame without its padding:
  // so it has one of its own.
  picture: { width: '100%', height: '100%' },
});
