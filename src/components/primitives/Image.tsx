import { Image as CachedImage, type ImageProps as CachedImageProps } from 'expo-image';
import { useEffect, useState } from 'react';
import {
  Animated,
  Platform,
  Image as PlatformImage,
  type ImageProps as PlatformImageProps,
  StyleSheet,
} from 'react-native';
import { IS_IOS } from '@/utils/device';

export interface ImageProps extends Omit<PlatformImageProps, 'source'> {
  source?: PlatformImageProps['source'] | null;
}

/** In a browser the app's own pictures have an address too, without a host. */
const isFromWeb = (source: ImageProps['source']): source is { uri: string } =>
  !!source && typeof source === 'object' && 'uri' in source && !source.uri?.startsWith('/');

/** A picture from the web shows at once; one of the app's own fades in when it has loaded. */
export function Image({ source, ...rest }: ImageProps) {
  return isFromWeb(source) ? (
    <PlatformImage {...rest} source={source} />
  ) : (
    <FadingImage {...rest} source={source} />
  );
}

/** What a style without a size goes by, as for the platform's own pictures. */
function ownSize(source: ImageProps['source']) {
  const { width, height } = (
    typeof source === 'number' ? PlatformImage.resolveAssetSource(source) : source
  ) as {
    width?: number;
    height?: number;
  };
  return { width, height };
}

/** The box stands where the picture is to be, and the picture fills it. */
function FadingImage({ source, resizeMode, style, onLoad: _replaced, ...rest }: ImageProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  const [isLoaded, setIsLoaded] = useState(false);
  const label = rest['aria-label'] ?? rest.accessibilityLabel ?? rest.alt;

  useEffect(() => {
    if (!isLoaded) return;
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: 250,
      // Pictures of one screen must not all appear in the same frame.
      delay: IS_IOS ? 100 + Math.floor(Math.random() * 200) : 0,
      useNativeDriver: Platform.OS === 'ios',
    });
    fade.start();
    return () => fade.stop();
  }, [isLoaded, opacity]);

  return (
    <Animated.View
      style={[styles.box, source ? ownSize(source) : undefined, style as object, { opacity }]}
      pointerEvents="none"
      {...(label
        ? { accessible: true, role: 'img', 'aria-label': label }
        : {
            'aria-hidden': true,
            accessibilityElementsHidden: true,
            importantForAccessibility: 'no-hide-descendants',
          })}
    >
      <CachedImage
        {...(rest as CachedImageProps)}
        source={source as CachedImageProps['source']}
        contentFit={resizeMode === 'stretch' ? 'fill' : resizeMode === 'contain' ? 'contain' : 'cover'}
        onLoad={() => setIsLoaded(true)}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
