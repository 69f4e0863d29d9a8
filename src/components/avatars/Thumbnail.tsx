import { Image, type ImageProps } from 'expo-image';
import { type ReactNode, useEffect, useState } from 'react';
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { FIRST_PAUSE_MS, onServerBack } from '@/api/askAgain';
import { colors } from '@/theme/colors';
import { useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { Icon } from '../icons/Icon';

export type PictureSource = string | ImageSourcePropType | null;

export interface ThumbnailProps extends Omit<ViewProps, 'style'> {
  /** A web address, a picture of the app's own, or a ready source record. */
  uri?: PictureSource;
  size?: number;
  resizeMode?: ImageProps['contentFit'];
  /** The picture's. */
  style?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  loaderColor?: string;
  loaderWrapperStyle?: StyleProp<ViewStyle>;
  showIcon?: boolean;
  /** What stands there until the picture has loaded, in place of the grey one. */
  placeholder?: ReactNode;
  /** Allows a border; one is drawn only in a `customBorderColor`. */
  hasBorder?: boolean;
  customBorderColor?: string;
  isLessRounded?: boolean;
}

/** A text counts only when it is a web address. */
export function pictureSource(uri: PictureSource | undefined): ImageSourcePropType | null {
  if (!uri) return null;
  if (typeof uri !== 'string') return uri;
  return uri.split('http')[1] ? { uri } : null;
}

const addressOf = (source: ImageSourcePropType | null) =>
  source && typeof source === 'object' && 'uri' in source ? source.uri : undefined;

/** By then it is gone for good, and the line was not to blame. */
const MOST_TRIES = 6;

/** Neither browsers nor iPhones ask again for a picture that did not come: one of another key does. */
function useTries(address: string | undefined) {
  const [key, setKey] = useState(0);
  const [lost, setLost] = useState<{ address?: string; times: number }>({ times: 0 });

  useEffect(() => {
    if (!address || lost.address !== address) return;
    const ask = () => setKey((before) => before + 1);
    // Not by the common clock: that one slows down for all it waits for, as long as anything fails.
    const pause = lost.times < MOST_TRIES ? FIRST_PAUSE_MS * 2 ** (lost.times - 1) : undefined;
    const timer = pause && setTimeout(ask, pause);
    // What was lost while the server was silent tells nothing of the picture.
    const forget = onServerBack(() => {
      setLost({ times: 0 });
      ask();
    });
    return () => {
      clearTimeout(timer);
      forget();
    };
  }, [address, lost]);

  const onError = () =>
    setLost((before) => ({ address, times: before.address === address ? before.times + 1 : 1 }));
  return { key, onError };
}

/** A round picture, with a grey placeholder until it has loaded. */
export function Thumbnail({
  uri,
  size = 64,
  resizeMode = 'contain',
  style,
  containerStyle,
  loaderColor: ownLoaderColor,
  loaderWrapperStyle,
  showIcon = true,
  placeholder,
  hasBorder = true,
  customBorderColor,
  isLessRounded = false,
  ...rest
}: ThumbnailProps) {
  const [isLoading, setIsLoading] = useState(true);
  const ground = useGround();
  const [defaultColor, paper] = PLACEHOLDERS[ground.name];
  const loaderColor = ownLoaderColor ?? defaultColor;
  const source = pictureSource(uri);
  const { key, onError } = useTries(addressOf(source));
  const square = { width: size, height: size };
  return (
    <View {...rest} style={containerStyle}>
      {isLoading && !!source && !!placeholder && (
        <View aria-hidden style={styles.behind}>
          {placeholder}
        </View>
      )}
      {(source ? isLoading && !placeholder : true) && (
        <View
          style={[
            styles.placeholder,
            square,
            { borderRadius: size / 2, borderColor: loaderColor, backgroundColor: paper },
            ground.name === 'dark' && { borderWidth: 0 },
            // Without a picture in front of it the placeholder has to keep the room itself.
            !!source && styles.behind,
            loaderWrapperStyle,
          ]}
        >
          {showIcon && <Icon type="Feather" name="image" size={(size * 25) / 64} color={loaderColor} />}
        </View>
      )}
      {!!source && (
        <Image
          key={key}
          // It decorates a name or a button, which speaks for it.
          accessibilityLabel=""
          source={source as ImageProps['source']}
          contentFit={resizeMode}
          // By itself it reads each picture from the disk anew, and rows blink as they come into sight.
          cachePolicy="memory-disk"
          onError={onError}
          onLoad={() => setIsLoading(false)}
          style={[
            square,
            { borderRadius: isLessRounded ? size * 0.04 : size / 2 },
            hasBorder && !!customBorderColor && { borderWidth: 2, borderColor: customBorderColor },
            style,
          ]}
        />
      )}
    </View>
  );
}

const { black_130, black_200 } = colors.quarla.functional;
/** The drawing's colour, and what it lies on. */
const PLACEHOLDERS = { light: [colors.white, colors.black_500], dark: [black_200, black_130] } as const;

const styles = StyleSheet.create({
  placeholder: { ...layout.center, borderWidth: 2 },
  behind: { position: 'absolute', top: 0, left: 0 },
});
