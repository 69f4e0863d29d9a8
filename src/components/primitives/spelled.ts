import { Platform } from 'react-native';

/** For a screen reader, which would say "five thousand four hundred and twelve" of a code that is typed digit by digit. */
export const spelledOut = (code: string) => Array.from(code.replaceAll(/\s/g, '')).join(' ');

/** The same for a plain text, after what nothing else calls it. Browsers take no name for one. */
export const spelled = (code: string | null | undefined, name = ''): { accessibilityLabel?: string } =>
  code && Platform.OS !== 'web' ? { accessibilityLabel: name + spelledOut(code) } : {};
