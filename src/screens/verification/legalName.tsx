import { useEffect, useState } from 'react';
import { type Control, useForm } from 'react-hook-form';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { SocialFormInput } from '@/components/inputs/SocialFormInput';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

export interface LegalName {
  firstName: string;
  lastName: string;
}

type NamePart = keyof LegalName;

const placeholders = { firstName: 'Legal First Name', lastName: 'Legal Last Name' };
const emptyTexts = { firstName: 'First name cannot be empty', lastName: 'Last name cannot be empty' };

/** The name as the registry knows it: blanks around it are none of it. */
const validationOf = (part: NamePart) => ({
  rules: {
    validate: { filled: (name: string) => !!name.trim() },
    pattern: /^[a-zA-Z\s-]*$/,
  },
  messages: { filled: emptyTexts[part], pattern: 'Please only use characters: a-Z -' },
});
const validations = { firstName: validationOf('firstName'), lastName: validationOf('lastName') };

/** The member's name, to be confirmed or mended. */
export function useLegalName() {
  const [stored] = useState(() => store.getState().user.user);
  const { control, formState, handleSubmit, trigger } = useForm<LegalName>({
    mode: 'onChange',
    defaultValues: { firstName: stored.firstName ?? '', lastName: stored.lastName ?? '' },
  });
  const { errors, isValid, isValidating } = formState;
  // A stored name may be one that the registry does not take: whoever cannot go on reads why at once.
  useEffect(() => void trigger(), [trigger]);
  return {
    control,
    // The form writes to its record of errors; only the types in it tell a change.
    problems: { firstName: errors.firstName?.type, lastName: errors.lastName?.type },
    isReady: isValid && !isValidating,
    /** Hands on the name only when it may be one. */
    submit: (use: (name: LegalName) => unknown) =>
      void handleSubmit(({ firstName, lastName }) =>
        use({ firstName: firstName.trim(), lastName: lastName.trim() }),
      )(),
  };
}

interface Props {
  part: NamePart;
  control: Control<LegalName>;
  problem?: string;
  isLocked: boolean;
  fieldHeader?: string;
  /** Looks like a field also while nobody writes in it. */
  isFilled?: boolean;
  textStyle?: StyleProp<TextStyle>;
}

export function LegalNameInput({
  part,
  control,
  problem,
  isLocked,
  fieldHeader,
  isFilled = false,
  textStyle,
}: Props) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <SocialFormInput
      control={control}
      name={part}
      validation={validations[part]}
      errors={problem ? { [part]: { type: problem } } : undefined}
      placeholder={placeholders[part]}
      fieldHeader={fieldHeader}
      hasDivider={!isFilled}
      inputErrorStyle={textStyle}
      textInputProps={{
        editable: !isLocked,
        onFocus: () => setIsFocused(true),
        onBlur: () => setIsFocused(false),
        accessibilityLabel: placeholders[part],
        autoCapitalize: 'words',
        autoCorrect: false,
        textContentType: part === 'firstName' ? 'givenName' : 'familyName',
        autoComplete: part === 'firstName' ? 'given-name' : 'family-name',
      }}
      textInputStyle={[styles.name, (isFocused || isFilled) && styles.filled, textStyle]}
    />
  );
}

const styles = StyleSheet.create({
  name: { ...typo.p2, height: 44, paddingHorizontal: size.fixed.small, borderRadius: 10 },
  filled: { backgroundColor: colors.black_500 },
});
