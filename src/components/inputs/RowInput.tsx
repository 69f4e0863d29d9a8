/*
 * Puts a title and a text field on one row, with a clear button at the right end while there is
 * text. The value belongs to the caller: typing and clearing both go out through `onChangeText`,
 * and the result shows when it comes back as `value`. A parent that needs the focus gets a small
 * handle instead of the field itself.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { replayPrivate } from '@/components/replayPrivacy';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { scaleHeight, scaleWidth } from '@/theme/scale';
import { typo } from '@/theme/typo';
import { type FieldRef, fieldRow } from './Field';
import { TextInput, type TextInputProps } from './TextInput';

export interface RowInputHandle {
  focus(): void;
  blur(): void;
}

/**
 * `ref` and `onPress` are taken out of the field's props because here they stand for the handle
 * and for a press on the row. The props that the row does not use itself are spread last on the
 * field, so a `style` among them replaces the row's own field style, the dimming included.
 */
export interface RowInputProps extends Omit<TextInputProps, 'ref' | 'onPress'> {
  title?: string;
  titleContainer?: StyleProp<ViewStyle>;
  shouldRenderClear?: boolean;
  /** Drawn at the right end in place of the clear button. */
  renderRight?: () => ReactNode;
  /** A press on the row beside the field. */
  onPress?: () => void;
  ref?: Ref<RowInputHandle>;
}

/** A field with its title on the same row. What it holds stays out of session replays. */
export function RowInput({
  title,
  titleContainer,
  value,
  onChangeText,
  placeholder = 'Required',
  editable = true,
  shouldRenderClear = true,
  renderRight,
  onPress,
  ref,
  ...rest
}: RowInputProps) {
  const field = useRef<FieldRef>(null);
  // Made once, yet not out of date: `field.current` is read at the time of the call. Without a
  // mounted field both calls do nothing.
  useImperativeHandle(
    ref,
    () => ({ focus: () => field.current?.focus(), blur: () => field.current?.blur() }),
    [],
  );

  // Both flags must be false to dim the row: `editable={false}` alone keeps the opacity at 1, and
  // with `shouldRenderClear={false}` as well it drops to 0.4.
  const look = { opacity: editable || shouldRenderClear ? 1 : 0.4 };
  return (
    <Touchable {...fieldRow} onPress={onPress} style={styles.row}>
      <View style={[styles.title, look, titleContainer]}>
        <Text style={styles.titleText}>{title}</Text>
      </View>
      <TextInput
        ref={field}
        {...replayPrivate}
        testID="zelto-private"
        defaultStyle={false}
        numberOfLines={1}
        accessibilityLabel={title}
        value={value}
        onChangeText={onChangeText}
        placeholder={placeholder}
        editable={editable}
        style={[styles.field, look]}
        {...rest}
      />
      {renderRight
        ? renderRight()
        : !!value &&
          shouldRenderClear && (
            <Touchable
              accessibilityLabel={`Clear ${title ?? 'text'}`}
              hitSlop={12}
              onPress={() => {
                // The button goes away by itself once the caller passes the empty text back as
                // `value`.
                onChangeText?.('');
                // The press landed outside the field, so the focus is asked for to let the user
                // type on.
                field.current?.focus();
              }}
              style={styles.clear}
            >
              <Icon type="MaterialCommunityIcons" name="close-circle" size={17} color={colors.gray.medium} />
            </Touchable>
          )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { ...layout.row.init, ...layout.row.vCenter },
  title: { width: scaleWidth(113), minWidth: 110 },
  titleText: { ...typo.p4, color: colors.black_200 },
  field: {
    ...typo.p4,
    flex: 1,
    height: Math.min(scaleHeight(26), 26),
    lineHeight: 20,
    padding: 0,
    paddingRight: 20,
    color: colors.black_100,
  },
  clear: { position: 'absolute', right: 0 },
});
