/*
 * Tells the member that the deletion request was received and at which address the answer will
 * arrive. The request itself is made before, in AccountSettings, which opens this page only after
 * a successful answer. From here both the button and the step back lead out of the session through
 * logoutUser, and neither waits for it to finish.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { icons } from '@/components/icons/icons';
import { PageFooter } from '@/components/page/PageFooter';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { plainPage } from '@/components/page/plainPage';
import { Text } from '@/components/primitives/Text';
import { useInsteadOfBack } from '@/hooks/app/useInsteadOfBack';
import { logoutUser } from '@/hooks/session/logout';
import type { RootState } from '@/store/store';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** The member stays signed in until they have read this. */
export function AccountDeletionConfirmed() {
  // The account is on its way out: nobody may go on in it, nor ask for that once more.
  useInsteadOfBack(() => void logoutUser());
  // Read from the store, where it may be missing. The sentence below then has an empty place
  // instead of the word null or undefined.
  const emailAddress = useSelector(({ user }: RootState) => user.user.emailAddress);
  return (
    <PageSafeArea style={plainPage.page}>
      <View style={styles.content}>
        <Image source={icons.fullColor.CoinDelete} style={styles.picture} />
        <Text center accessibilityRole="header" style={typo.h5}>
          We’ve received your request.
        </Text>
        <Text center style={typo.p2}>
          {`You’ll receive an email at ${emailAddress ?? ''} confirming when your account deletion request is processed. You should typically hear back from us in 24 hours or less.`}
        </Text>
      </View>
      <PageFooter>
        <RoundedButton
          isFullWidth
          presentation="subtle"
          size="button1"
          buttonText="Got it"
          onPress={() => void logoutUser()}
        />
      </PageFooter>
    </PageSafeArea>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, gap: size.fixed.regular, paddingHorizontal: size.fixed.large },
  picture: { width: 117, height: 117, alignSelf: 'center', marginVertical: '20%' },
});
