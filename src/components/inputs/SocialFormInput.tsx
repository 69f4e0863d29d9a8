/*
 * Ties one text field to a react-hook-form form and draws the header, loader, error line and
 * divider around it. Text and blur go to the form through the controller, while the error comes
 * back by another way: the screen passes `errors`, and `fieldErrorMessage` turns the type found
 * there into words. A press on the row focuses the field, which is why the form and a local ref
 * share its element.
 */
import { type ReactNode, useRef } from 'react';
import {
  type Control,
  type FieldPath,
  type FieldValues,
  type RegisterOptions,
  useController,
} from 'react-hook-form';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Divider } from '@/components/dividers/Divider';
import { Loader } from '@/components/panels/Loader';
import { LiveRegion } from '@/components/primitives/LiveRegion';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { type FieldRef, fieldRow } from './Field';
import { type FieldValidation, fieldErrorMessage } from './fieldErrors';
import { TextInput, type TextInputProps } from './TextInput';

export interface SocialFormInputProps<Values extends FieldValues> {
  control: Control<Values>;
  /**
   * Typed as a path into `Values`, so a misspelt field name does not compile.
   */
  name: FieldPath<Values>;
  /**
   * Used twice: its `rules` go to the controller, and the whole object goes to
   * `fieldErrorMessage`.
   */
  validation: FieldValidation;
  /** The form's errors. A screen may set types of its own, such as "taken". */
  errors?: Partial<Record<string, { type?: unknown }>>;
  placeholder?: string;
  fieldHeader?: string;
  loading?: boolean;
  rightComponent?: ReactNode;
  hasDivider?: boolean;
  /**
   * Spread after the props set here. A `value`, `onChangeText` or `onBlur` in it would replace the
   * link to the form, and a `style` would replace `textInputStyle` along with the default look.
   */
  textInputProps?: TextInputProps;
  textInputStyle?: StyleProp<TextStyle>;
  fieldHeaderStyle?: StyleProp<TextStyle>;
  inputErrorStyle?: StyleProp<TextStyle>;
}

/** One field of a form that the screen owns, with its header above it and its error below. */
export function SocialFormInput<Values extends FieldValues>({
  control,
  name,
  validation,
  errors,
  placeholder,
  fieldHeader,
  loading = false,
  rightComponent,
  hasDivider = true,
  textInputProps,
  textInputStyle,
  fieldHeaderStyle,
  inputErrorStyle,
}: SocialFormInputProps<Values>) {
  const input = useRef<FieldRef | null>(null);
  // The cast serves the type checker alone, and the rules arrive unchanged at run time. A field
  // that the form holds as null or undefined is shown as empty text, which keeps the input
  // controlled from the first render.
  const { field } = useController({
    control,
    name,
    rules: validation.rules as Omit<
      RegisterOptions<Values, typeof name>,
      'valueAsNumber' | 'valueAsDate' | 'setValueAs' | 'disabled'
    >,
  });
  // Passes on the type of the error and nothing else, so a `message` that the screen sets beside
  // it is not used.
  const error = fieldErrorMessage(name, errors?.[name]?.type?.toString(), validation);

  return (
    <View>
      <Touchable {...fieldRow} onPress={() => input.current?.focus()} style={styles.row}>
        <View style={styles.column}>
          {fieldHeader ? (
            <View style={layout.row.init}>
              <Text style={[styles.header, fieldHeaderStyle]}>{`${fieldHeader} `}</Text>
              {loading ? (
                <Loader type="Circle" size={10} applyDefaultStyle={false} style={styles.loader} />
              ) : null}
            </View>
          ) : null}
          <TextInput
            ref={(element) => {
              // For the press on the row, which can land on the header or the error line.
              input.current = element;
              // Lets react-hook-form focus this field when a submit fails on it. Both refs receive
              // null when the field unmounts.
              field.ref(element);
            }}
            defaultStyle={false}
            accessibilityLabel={fieldHeader ?? placeholder}
            aria-invalid={!!error}
            placeholder={placeholder}
            value={field.value ?? ''}
            onChangeText={field.onChange}
            onBlur={field.onBlur}
            style={[styles.field, textInputStyle]}
            {...textInputProps}
          />
          <LiveRegion says={error} style={styles.errorLine}>
            <Text style={[styles.error, inputErrorStyle]}>{error}</Text>
          </LiveRegion>
        </View>
        {rightComponent}
      </Touchable>
      {hasDivider ? <Divider usePadding paddingSize="regular" resetTop /> : null}
    </View>
  );
}

/**
 * `errorLine` has a minimum height, so the space for a message is held while there is none, and a
 * longer message can still make it grow.
 */
const styles = StyleSheet.create({
  row: { ...layout.row.init, ...layout.row.vCenter },
  column: { flex: 1 },
  header: { ...typo.p6, color: colors.black_300 },
  loader: { justifyContent: 'center' },
  field: { ...typo.p4, height: 28, padding: 0, color: colors.black_100 },
  errorLine: { minHeight: size.fixed.medium },
  error: { ...typo.c1, color: colors.primary_100 },
});
