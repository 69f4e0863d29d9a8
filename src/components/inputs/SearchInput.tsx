/*
 * Draws a search pill that keeps its own text and reports it to the caller in three ways: when the
 * typing pauses, on the return key and on a press on the magnifier. The last two send the text of
 * the moment without waiting for the pause.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Loader } from '@/components/panels/Loader';
import { Touchable } from '@/components/primitives/Touchable';
import { useSettled } from '@/hooks/generic/useSettled';
import { colors } from '@/theme/colors';
import { useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { TextInput, type TextInputProps } from './TextInput';

/**
 * Further props are spread last on the field. A `value` or `onChangeText` among them would cut the
 * field off from the text kept here, which is the one that `onSubmit` reports.
 */
export interface SearchInputProps extends TextInputProps {
  /** Called 300 ms after the last edit, and once with the empty text when the box first shows. */
  onSubmit?: (text: string) => void;
  /** Typing alone never submits. */
  lazy?: boolean;
  searching?: boolean;
}

export function SearchInput({
  onSubmit,
  lazy = false,
  searching = false,
  placeholder = 'Enter placeholder',
  ...rest
}: SearchInputProps) {
  const ground = useGround();
  const [text, setText] = useState('');
  const settledText = useSettled(text, 300);

  // Runs for a new settled text and not for a new `onSubmit`, so a caller may pass an inline
  // function without starting a search at every render. Typing "ab" quickly reports "ab" and skips
  // "a". A submit by hand does not cancel this one: the same text can arrive a second time when it
  // settles.
  useEffect(() => {
    if (!lazy) onSubmit?.(settledText);
  }, [settledText]);

  const submit = () => onSubmit?.(text);
  return (
    <View style={[styles.pill, { backgroundColor: ground.panel }]}>
      <Touchable accessibilityLabel="Search" hitSlop={10} onPress={submit}>
        {searching ? (
          <Loader type="Wave" size={12} color={colors.quarla.functional.black_300} style={styles.loader} />
        ) : (
          <Icon type="Feather" name="search" size={24} color={ground.text} />
        )}
      </Touchable>
      <TextInput
        isPassing
        defaultStyle={false}
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        value={text}
        onChangeText={setText}
        onSubmitEditing={submit}
        autoFocus
        clearButtonMode="always"
        style={[styles.field, { color: TYPED[ground.name] }]}
        {...rest}
      />
    </View>
  );
}

const TYPED = { light: colors.quarla.functional.black_150, dark: colors.white };

const styles = StyleSheet.create({
  pill: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    height: 40,
    borderRadius: 50,
    paddingHorizontal: size.fixed.small,
  },
  loader: { width: 24 },
  field: {
    ...typo.cardBody3,
    flex: 1,
    padding: 0,
    paddingLeft: size.fixed.extraSmall,
  },
});
