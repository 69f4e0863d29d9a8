import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewProps } from 'react-native';
import { bodyFont } from '@/theme/fonts';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';
import { IS_IOS } from '@/utils/device';
import { Icon } from '../icons/Icon';
import { Awaited } from '../lists/Awaited';
import { Text } from '../primitives/Text';
import { Spinner, type SpinnerType } from './Spinner';

export interface LoaderProps extends ViewProps {
  loading?: boolean;
  /** Shows a sad face in place of the content. */
  hasError?: boolean;
  /** Asks at once. Whoever waits is offered it when that takes long. */
  onRetry?: () => void;
  /** Keeps the content drawn under the spinner, and after a failure. */
  renderOnLoading?: boolean;
  children?: ReactNode;
  color?: string;
  size?: number;
  type?: SpinnerType | keyof typeof ringNames;
  title?: string | null;
  text?: string | null;
  textStyle?: StyleProp<TextStyle>;
  /** The spinner takes all free space and stands in its middle. */
  applyDefaultStyle?: boolean;
}

/** Other names of turning rings. */
const ringNames = { WordPress: 'Arc', CircleFlip: 'ArcAlt', FadingCircle: 'ArcAlt' } as const;

/** Android draws no turning arcs. */
function onThisPlatform(name: NonNullable<LoaderProps['type']>): SpinnerType {
  const type = name in ringNames ? ringNames[name as keyof typeof ringNames] : (name as SpinnerType);
  return !IS_IOS && type.startsWith('Arc') ? 'Pulse' : type;
}

/** Wraps a section: a spinner while its data loads, a sad face after a failure, then the content. */
export function Loader({
  loading = true,
  hasError = false,
  onRetry,
  renderOnLoading = false,
  children,
  color,
  size = 30,
  type = 'ThreeBounce',
  title,
  text,
  textStyle,
  applyDefaultStyle = true,
  style,
  ...rest
}: LoaderProps) {
  const content = children || null;
  const isContentShown = renderOnLoading || (!loading && !hasError);
  const spinner = loading && (
    <View
      accessible
      role="progressbar"
      aria-busy
      aria-label={[title, text].filter(Boolean).join('. ') || 'Loading'}
      style={[applyDefaultStyle && [{ flex: 1 }, layout.center], style]}
      {...rest}
    >
      <Spinner size={size} color={color} type={onThisPlatform(type)} />
      {!!title && <Text style={[typo.h8, { marginTop: 8 }]}>{title}</Text>}
      {!!text && (
        <Text center style={[styles.text, textStyle]}>
          {text}
        </Text>
      )}
    </View>
  );
  return (
    // One place for the content, before and after: else it would be mounted anew and load everything twice.
    <>
      {spinner && onRetry ? <Awaited onRetry={onRetry}>{spinner}</Awaited> : spinner}
      {!loading && !isContentShown && (
        <View accessible role="img" aria-label="Loading failed">
          <Icon type="Feather" name="frown" size={20} />
        </View>
      )}
      {isContentShown && content}
    </>
  );
}

const styles = StyleSheet.create({
  text: { ...bodyFont, marginTop: 8, height: 36 },
});
