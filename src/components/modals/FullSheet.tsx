import { useWindowDimensions } from 'react-native';
import { BottomSheet, type BottomSheetProps } from './BottomSheet';

export type FullSheetProps = Omit<BottomSheetProps, 'coverScreen' | 'withHandle'>;

/** A sheet over the whole screen, however short its content: the footer stands at the bottom. */
export function FullSheet({ containerStyle, ...rest }: FullSheetProps) {
  const { height } = useWindowDimensions();
  return <BottomSheet coverScreen containerStyle={[{ minHeight: height }, containerStyle]} {...rest} />;
}
