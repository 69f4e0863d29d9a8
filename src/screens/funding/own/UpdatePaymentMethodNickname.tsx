/*
 * Lets the member type a nickname for one funding source and saves it. The source is looked up
 * from the route params, its present nickname fills the field, and its type decides which of two
 * save hooks is called. Done stays disabled until isNickname accepts the text, which may be one
 * leading character and up to 19 more. After the save the page goes back, whether or not the name
 * was taken.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '@/components/buttons/Button';
import { TextInput } from '@/components/inputs/TextInput';
import { KeyboardRoom } from '@/components/page/KeyboardRoom';
import { PageFooter } from '@/components/page/PageFooter';
import { PlainPage } from '@/components/page/PlainPage';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { PaymentMethodType } from '@/constants/appEnums';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useUpdateAchAccountStatus } from '@/hooks/banks/useUpdateAchAccountStatus';
import { type SourceId, useOwnSource } from '@/hooks/funding/useOwnSource';
import { useUpdateBankCardNickname } from '@/hooks/funding/useUpdateBankCardNickname';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { isNickname } from './isNickname';

export interface UpdatePaymentMethodNicknameParams extends SourceId {
  /** Hears the new name once it is saved. */
  onUpdateNickname?: (nickname: string) => void;
}

/** The member's own name for a bank account or a card. */
export function UpdatePaymentMethodNickname() {
  const navigation = useNavigation();
  const { params } = useRoute<'UpdatePaymentMethodNickname'>();
  // Looked up by the ids in the params and possibly absent, which is why later reads of it are
  // optional.
  const source = useOwnSource(params);
  const { updateAchAccountStatus, loading: isBankSaved } = useUpdateAchAccountStatus();
  const { updateBankCardNickname, loading: isCardSaved } = useUpdateBankCardNickname();
  // The initial value is read on the first render only, so a later change to the source does not
  // overwrite what is being typed.
  const [nickname, setNickname] = useState(source?.nickname ?? '');
  // Either hook may be the one at work. While it is, Clear, the text field and Done are all
  // disabled, so the text stays the one that was sent and cannot be sent twice.
  const isSaving = isBankSaved || isCardSaved;

  // Resolves to whether the name was saved. Bank accounts go through their status update, with
  // null in the two places before the nickname; a source of another type is saved as a bank card.
  function send(): Promise<boolean> {
    const id = source?.id ?? '';
    return source?.payment_method_type === PaymentMethodType.BANK_ACCOUNT
      ? updateAchAccountStatus(id, null, null, nickname)
      : updateBankCardNickname(id, nickname);
  }

  async function save() {
    // The caller hears the name only after a successful save, so a page that shows it does not
    // take over a refused one.
    if (await send()) params?.onUpdateNickname?.(nickname);
    // The save may outlast the member's stay. Without the focus check, going back would close
    // whatever page has been opened since.
    if (navigation.isFocused()) navigation.goBack();
  }

  return (
    <PlainPage
      alignment="center"
      buttonAction={{
        title: 'Clear',
        theme: 'orange_text',
        size: 'medium',
        disabled: isSaving,
        // An emptied field also disables Done, because a nickname needs at least one character.
        onPress: () => setNickname(''),
      }}
    >
      <KeyboardRoom>
        <ScrollView
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          {isSaving ? (
            <Loader style={styles.loader} />
          ) : (
            <>
              <Text center accessibilityRole="header" style={typo.h5}>
                Enter a nickname
              </Text>
              <Text center style={styles.text}>
                Make it easy to remember and short - 20 characters or less.
              </Text>
            </>
          )}
          <TextInput
            accessibilityLabel="Nickname"
            placeholder="Enter a nickname..."
            value={nickname}
            editable={!isSaving}
            onChangeText={setNickname}
          />
        </ScrollView>
        <SafeAreaView edges={['bottom']}>
          <PageFooter hasGradient>
            <Button
              theme="primary2"
              title="Done"
              disabled={!isNickname(nickname) || isSaving}
              onPress={() => void save()}
            />
          </PageFooter>
        </SafeAreaView>
      </KeyboardRoom>
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: size.fixed.small, padding: size.fixed.regular },
  text: { ...typo.subtitle3, color: colors.secondaryText },
  loader: { minHeight: 90 },
});
