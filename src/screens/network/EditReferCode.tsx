/*
 * Lets the member type a new refer code and save it, with the current code shown as the
 * placeholder. Typed text is cleaned before it enters the state, so the field, the length check
 * and the saved value all work on the same string. The button hands that string to the update
 * hook, whose callback closes the page.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MainButton } from '@/components/buttons/MainButton';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { RowInput } from '@/components/inputs/RowInput';
import { KeyboardRoom } from '@/components/page/KeyboardRoom';
import { PageFooter } from '@/components/page/PageFooter';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useReferralLink } from '@/hooks/network/referralLink';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { cleanReferCode, useEditReferCode } from './useEditReferCode';

/**
 * Counted after cleaning: three characters leave the button disabled, four enable it.
 */
const SHORTEST_CODE = 4;

/** The member's own choice of the code by which friends join. */
export function EditReferCode() {
  const navigation = useNavigation();
  const link = useReferralLink();
  // Starts empty rather than with the current code, so the placeholder shows and nothing can be
  // submitted until something is typed.
  const [input, setInput] = useState('');
  const { update, isSaving } = useEditReferCode(() => {
    // The member may have left while the save was under way; going back then would close whichever
    // page is in front instead.
    if (navigation.isFocused()) navigation.goBack();
  });

  // The field is emptied after update resolves, so the code stays visible while it is being saved.
  // Emptying it also disables the button again, since a length of 0 is below the minimum.
  async function submit() {
    await update(input);
    setInput('');
  }

  return (
    <PlainPage>
      <KeyboardRoom>
        <ScrollView alwaysBounceVertical={false} keyboardShouldPersistTaps="handled">
          <View style={styles.head}>
            <Text center accessibilityRole="header" style={typo.h6}>
              Edit refer code
            </Text>
            <Text center textColor={colors.secondaryText} style={typo.cardBody1}>
              Please note that your current refer code will not work once you update.
            </Text>
          </View>
          <EditReferCodeInput
            input={input}
            setInput={setInput}
            onChangeText={(text) => setInput(cleanReferCode(text))}
            placeholder={link?.referralCode ?? 'EXAMPLECODE'}
          />
        </ScrollView>
        <PageFooter>
          <MainButton
            theme="multi2"
            buttonText="Update"
            disabled={input.length < SHORTEST_CODE}
            loading={isSaving}
            onPress={() => void submit()}
          />
        </PageFooter>
      </KeyboardRoom>
    </PlainPage>
  );
}

/**
 * Both setters write the same state: onChangeText cleans the text first, while setInput stores it
 * as it is.
 */
interface EditReferCodeInputProps {
  input: string;
  onChangeText: (text: string) => void;
  setInput: (text: string) => void;
  placeholder: string;
}

/**
 * A change that arrives without text is read as an empty string. Empty text goes straight to
 * setInput, as there is nothing to clean, and so the field can be cleared completely.
 */
function EditReferCodeInput({ input, onChangeText, setInput, placeholder }: EditReferCodeInputProps) {
  return (
    <View>
      <RuleDivider size="sm" />
      <View style={styles.row}>
        <RowInput
          autoFocus
          autoCapitalize="characters"
          title="Enter new code:"
          accessibilityLabel="New refer code"
          value={input}
          onChangeText={(text = '') => (text ? onChangeText(text) : setInput(''))}
          placeholder={placeholder}
        />
      </View>
      <RuleDivider size="sm" />
      <Text textColor={colors.red_100} style={[typo.cardBody3, styles.rule]}>
        Use all caps with no spaces or special characters.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: size.fixed.extraSmall, padding: size.fixed.regular },
  row: { paddingHorizontal: size.fixed.regular, paddingVertical: size.fixed.extraSmall },
  rule: { paddingHorizontal: size.fixed.regular, paddingVertical: size.fixed.extraSmall },
});
