import { Image as CachedImage, type ImageProps as CachedImageProps } from 'expo-image';
import { useEffect, useState } from 'react';
import {
  Animated,
  Platform,
  Image as PlatformImage,
  type ImageProps as PlatformImageProps,
} from 'react-native';
import { IS_IOS } from '@/utils/device';

export interface ImageProps extends Omit<PlatformImageProps, 'source'> {
  source?: PlatformImageProps['source'] | null;
}

/** A picture from the web shows at once; one of the app's own fades in when it has loaded. */
export function Image({ source, ...rest }: ImageProps) {
  if (source && typeof source === 'object' && 'uri' in source)
    return <PlatformImage {...rest} source={source} />;
  return <FadingImage {...rest} source={source} />;
}

function FadingImage({ source, resizeMode, onLoad: _replaced, ...rest }: ImageProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  const [isLoaded, setIsLoaded] = useState(false);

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
      style={{ opacity }}
      pointerEvents="none"
      aria-hidden
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
    >
      <CachedImage
        {...(rest as CachedImageProps)}
        source={source as CachedImageProps['source']}
        contentFit={resizeMode === 'stretch' ? 'fill' : resizeMode === 'contain' ? 'contain' : 'cover'}
        onLoad={() => setIsLoaded(true)}
      />
    </Animated.View>
  );
}
