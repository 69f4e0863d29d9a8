import LibraryMaskedView from '@react-native-masked-view/masked-view';
import type { ComponentType, ReactElement } from 'react';
import type { ViewProps } from 'react-native';

/** Shows its children through the opaque pixels of a mask. The library's own types are older than this React Native's. */
export const MaskedView = LibraryMaskedView as unknown as ComponentType<
  ViewProps & { maskElement: ReactElement }
>;
