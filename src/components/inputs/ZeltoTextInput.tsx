/*
 * Wraps `Field` in a class, so that a parent's ref reaches the `focus` and `blur` methods here,
 * and picks the font from flags.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '@/theme/colors';
import { fontFamilies } from '@/theme/fonts';
import { Field, type FieldProps, type FieldRef } from './Field';

export interface ZeltoTextInputProps extends Omit<FieldProps, 'ref'> {
  bold?: boolean;
  medium?: boolean;
  light?: boolean;
}

/** The older field, of the sign-in and sign-up screens. */
export class ZeltoTextInput extends Component<ZeltoTextInputProps> {
  private field: FieldRef | null = null;

  /**
   * An arrow property stays the same function across renders, so React does not detach and attach
   * the ref each time.
   */
  setTextInputRef = (field: FieldRef | null) => {
    this.field = field;
  };

  focus() {
    this.field?.focus();
  }

  blur() {
    this.field?.blur();
  }

  override render() {
    // `light` is taken out to keep it from `Field`, and the font stays regular. `bold` wins over
    // `medium` when both are set.
    const { bold, medium, light: _regular, selectionColor = colors.zeltoOrange, style, ...rest } = this.props;
    const fontFamily = fontFamilies.area[bold ? 'bold' : medium ? 'medium' : 'regular'];
    return (
      <Field
        ref={this.setTextInputRef}
        selectionColor={selectionColor}
        style={[styles.field, { fontFamily }, style]}
        {...rest}
      />
    );
  }
}

const styles = StyleSheet.create({ field: { padding: 0, color: colors.black_100 } });
