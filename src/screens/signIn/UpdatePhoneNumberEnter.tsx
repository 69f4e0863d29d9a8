/*
 * Shows the phone number that a link carried and starts its confirmation. The number and the token
 * both come from the route's parameters. A press on the button hands the token to
 * `confirmNewPhone`, and only when that has succeeded does the member move on to the page for the
 * code, with the same number. A failure goes to `parseError` and leaves the member here.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { branch } from '@/api/attributionLinks';
import { parseError } from '@/api/parseError';
import { Button } from '@/components/buttons/Button';
import { PageHeader } from '@/components/headers/PageHeader';
import { PhoneInput } from '@/components/inputs/PhoneInput';
import { KeyboardRoom } from '@/components/page/KeyboardRoom';
import { Page } from '@/components/page/Page';
import { PageFooter } from '@/components/page/PageFooter';
import { Text } from '@/components/primitives/Text';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { usePhoneNumber } from '@/hooks/generic/usePhoneNumber';
import { useMFA } from '@/hooks/signIn/useMFA';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

export interface UpdatePhoneNumberEnterParams {
  /** The parameters of the link that opened this. */
  data?: { phoneNumber?: string; jwtToken?: string };
}

/** Shows the number that the link names. The field is for reading: what is typed into it counts for nothing. */
export function UpdatePhoneNumberEnter() {
  // Both fallbacks are needed: the route may have no parameters at all, or parameters without
  // `data`. In either case the page still renders, with number and token undefined, where
  // destructuring undefined would throw.
  const { data = {} } = useRoute<'UpdatePhoneNumberEnter'>().params ?? {};
  const navigation = useNavigation();
  const { confirmNewPhone } = useMFA();
  const phone = usePhoneNumber(data.phoneNumber);
  const [isSending, runAlone] = useOneAtATime();

  // `void` turns the result into undefined, since React takes what an effect returns for its
  // cleanup. The empty list runs it once per mount, not again on later renders.
  useEffect(() => void branch.logout(), []);

  async function sendCode() {
    try {
      // Awaited before the navigation, so that a rejection skips the next line and lands in the
      // catch.
      await confirmNewPhone(data.jwtToken);
      // Hands on the link's number and not the state of the field, so the next page names the
      // number that the token came with.
      navigation.navigate('UpdatePhoneNumberConfirm', { phoneNumber: data.phoneNumber });
    } catch (error) {
      parseError(error, {
        loggerDetails: { fileName: 'UpdatePhoneNumberEnter', functionName: 'sendCode' },
        isAwaited: true,
      });
    }
  }

  return (
    <Page>
      <PageHeader isGoBack hasDrawer={false} navigationTitle="Confirm update" />
      <KeyboardRoom>
        <ScrollView
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <PhoneInput phone={phone} style={styles.row} />
          <Text style={styles.text}>Confirm your updated phone number and proceed with verification.</Text>
        </ScrollView>
        <PageFooter>
          <Button title="Begin verification" isLoading={isSending} onPress={() => runAlone(sendCode)} />
        </PageFooter>
      </KeyboardRoom>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: size.fixed.small, padding: size.fixed.small },
  row: {
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.quarla.functional.black_400,
    padding: size.fixed.extraSmall,
  },
  text: { ...typo.p3, color: colors.secondaryText },
});
