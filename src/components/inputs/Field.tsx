import type { ComponentRef, Ref } from 'react';
import {
  TextInput as PlatformTextInput,
  type TextInputProps as PlatformTextInputProps,
  StyleSheet,
} from 'react-native';
import { noteEntry } from '@/hooks/app/useUnfinished';
import { colors } from '@/theme/colors';
import { useGround } from '@/theme/ground';
import { IS_IOS } from '@/utils/device';

export type FieldRef = ComponentRef<typeof PlatformTextInput>;

export interface FieldProps extends PlatformTextInputProps {
  ref?: Ref<FieldRef>;
  /** Nothing is lost with what is typed here, as with a search. */
  isPassing?: boolean;
}

/** The bare field under every text field of the app. */
export function Field({ style, isPassing = false, onChangeText, ...rest }: FieldProps) {
  const ground = useGround();
  const change = (text: string) => {
    if (!isPassing) noteEntry();
    onChangeText?.(text);
  };
  return (
    <PlatformTextInput
      underlineColorAndroid="transparent"
      placeholderTextColor={colors.black_300}
      allowFontScaling={false}
      // On white pages the phone chooses: its whole look may be dark.
      keyboardAppearance={ground.name === 'dark' ? 'dark' : undefined}
      style={[styles.field, ground.name === 'dark' && { color: ground.text }, style, IS_IOS && ownLine]}
      onChangeText={change}
      {...rest}
    />
  );
}

/**
 * For the touchable row around a field: a press beside the field may lead into it, but the row itself must not
 * look pressed, and for screen readers and the keyboard only the field is there.
 */
export const fieldRow = {
  activeOpacity: 1,
  accessible: false,
  focusable: false,
  accessibilityRole: 'none',
} as const;

/** An iPhone sets a text whose line has a height of its own below the middle of its field. */
const ownLine = { lineHeight: undefined };

const styles = StyleSheet.create({
  // The caret shows where the focus is; the browser's ring would not follow a rounded field.
  field: { outlineStyle: 'solid', outlineWidth: 0 },
});
