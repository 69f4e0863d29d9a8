/*
 * Shows the app's input components at work, each under a titled group whose note often reports
 * what the input last gave back. Inputs lays the groups out and keeps just the search text and the
 * amount. The form, the card rows, the code boxes and the phone field hold their state in
 * components of their own, so typing there does not render the whole section again. Values go down
 * as props and come back through callbacks, except in the form, where react-hook-form holds them.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { CodeInput } from '@/components/inputs/CodeInput';
import { PasteValue } from '@/components/inputs/PasteValue';
import { PhoneInput } from '@/components/inputs/PhoneInput';
import { RowInput } from '@/components/inputs/RowInput';
import { SearchInput } from '@/components/inputs/SearchInput';
import { SocialFormEntry } from '@/components/inputs/SocialFormEntry';
import { SocialFormInput } from '@/components/inputs/SocialFormInput';
import { TextInput } from '@/components/inputs/TextInput';
import { TextInputForAmount } from '@/components/inputs/TextInputForAmount';
import { VolumeInput } from '@/components/inputs/VolumeInput';
import { ZeltoTextInput } from '@/components/inputs/ZeltoTextInput';
import { usePhoneNumber } from '@/hooks/generic/usePhoneNumber';
import { Group } from '../Specimens';

/**
 * The keys double as field names: each SocialFormInput below is tied to its value by a name equal
 * to one of them.
 */
interface Profile {
  fullName: string;
  username: string;
  bio: string;
}

/**
 * Starts with values that break the rules on purpose of display: the empty full name fails
 * "required", and "jo" has 2 characters where 5 are the minimum. The empty bio passes, as it has
 * just an upper limit.
 */
function ProfileForm() {
  const { control, formState, handleSubmit } = useForm<Profile>({
    defaultValues: { fullName: '', username: 'jo', bio: '' },
  });
  const [saved, setSaved] = useState(false);
  // handleSubmit checks the rules first and then calls one of the two functions. The second takes
  // "Saved" back to "Save" when a later attempt fails; without it the button would go on claiming
  // success.
  const save = handleSubmit(
    () => setSaved(true),
    () => setSaved(false),
  );
  // Reading formState.errors during render is what subscribes this component to error changes,
  // because react-hook-form tracks which parts of formState are read.
  const shared = { control, errors: formState.errors };
  return (
    <View>
      <SocialFormInput
        {...shared}
        name="fullName"
        fieldHeader="Full name"
        placeholder="Name"
        validation={{ rules: { required: true, maxLength: 25 } }}
      />
      <SocialFormInput
        {...shared}
        name="username"
        fieldHeader="Username"
        placeholder="Username"
        loading={formState.isSubmitting}
        validation={{ rules: { required: true, minLength: 5, pattern: /^\w+$/ } }}
      />
      <SocialFormInput
        {...shared}
        name="bio"
        fieldHeader="Bio"
        placeholder="A few words about you"
        validation={{ rules: { maxLength: 80 }, messages: { maxLength: 'Keep it short' } }}
      />
      <SocialFormEntry fieldHeader="E-mail" value="jo@example.com" onPress={() => {}} />
      <SocialFormEntry fieldHeader="Date of birth" value="January 5, 1990" locked />
      <RoundedButton
        isFullWidth
        size="button1"
        theme="multi2"
        buttonText={saved ? 'Saved' : 'Save'}
        onPress={() => save()}
      />
    </View>
  );
}

/**
 * The first row is controlled from here, so its text and what clears it both pass through
 * setNumber. The number pad merely picks a keyboard; the state takes whatever text arrives.
 */
function CardRows() {
  const [number, setNumber] = useState('');
  return (
    <View>
      <RowInput title="Card number" value={number} onChangeText={setNumber} keyboardType="number-pad" />
      <RowInput title="Name" value="Jo Rivers" editable={false} shouldRenderClear={false} />
    </View>
  );
}

/** Drops what is not a digit, and clears a wrong code: the boxes must follow. */
function OneTimeCode() {
  // Holds the filtered text, not the typed one: "12a3" is stored as "123" and handed back to the
  // boxes as their value.
  const [code, setCode] = useState('');
  const [note, setNote] = useState('The right code is 123456. Press "done" when it is typed.');
  return (
    <Group title="CodeInput" note={note}>
      <CodeInput
        codeLength={6}
        showPlaceholder
        value={code}
        onChangeText={(text) => setCode(text.replace(/\D/g, ''))}
        onFilled={(filled) => {
          // Compares the argument and not the code state, since a handler sees state as it was at
          // its last render.
          setNote(filled === '123456' ? 'That is the code.' : `${filled} is not the code. Try again.`);
          // Emptying the state empties the boxes for another try; a right code stays visible.
          if (filled !== '123456') setCode('');
        }}
      />
    </Group>
  );
}

/**
 * One hook result feeds both the input and the note, so they cannot disagree. The hint shows while
 * login is null or undefined.
 */
function Phone() {
  const phone = usePhoneNumber();
  return (
    <Group
      title="PhoneInput"
      note={phone.login ?? 'Not yet a valid number. The flag opens the CountryPicker.'}
    >
      <PhoneInput phone={phone} autoFocus={false} />
    </Group>
  );
}

export function Inputs() {
  // Set on submit and not on each keystroke, so the note quotes the last search. An empty search
  // brings the hint back.
  const [search, setSearch] = useState('');
  const [amount, setAmount] = useState('');
  return (
    <>
      <Group title="A form" note="SocialFormInput and SocialFormEntry. Save it to see the errors.">
        <ProfileForm />
      </Group>
      <OneTimeCode />
      <Phone />
      <Group title="SearchInput" note={search ? `Searched for "${search}"` : 'Searches when you pause'}>
        <SearchInput autoFocus={false} placeholder="Search merchants" onSubmit={setSearch} />
        <SearchInput autoFocus={false} searching lazy placeholder="While it searches" />
      </Group>
      <Group title="RowInput">
        <CardRows />
      </Group>
      <Group title="PasteValue">
        <PasteValue onChange={() => {}} />
      </Group>
      <Group title="VolumeInput" note="From 2 to 7, and through 5, 10 and 20">
        <VolumeInput value={2} minValue={2} maxValue={7} sufix=" friends" />
        <VolumeInput value={7} steps={[5, 10, 20]} prefix="$" />
      </Group>
      <Group title="TextInput, ZeltoTextInput and TextInputForAmount">
        <TextInput placeholder="Nickname" accessibilityLabel="Nickname" />
        <TextInput isLessRounded placeholder="Less rounded" accessibilityLabel="Less rounded" />
        <ZeltoTextInput bold placeholder="Phone number" accessibilityLabel="Phone number" />
        <TextInputForAmount value={amount} onChange={setAmount} />
      </Group>
    </>
  );
}
