import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { logErrorMessage } from '@/api/logger';
import { Button } from '@/components/buttons/Button';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { TextInput } from '@/components/inputs/TextInput';
import { AwayCover } from '@/components/overlays/AwayCover';
import { KeyboardRoom } from '@/components/page/KeyboardRoom';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { plainPage } from '@/components/page/plainPage';
import { LiveRegion } from '@/components/primitives/LiveRegion';
import { Text } from '@/components/primitives/Text';
import { replayPrivate } from '@/components/replayPrivacy';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import type { AddressFlow } from '@/hooks/addresses/addressFlow';
import { fetchUserAddress } from '@/hooks/addresses/userAddresses';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useByClock } from '@/hooks/app/useByClock';
import { LONGEST_ABSENCE_MS, useLongAbsence } from '@/hooks/app/useLongAbsence';
import { useAskAgain } from '@/hooks/generic/useAskAgain';
import { type RootState, store } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { addressLines } from '@/utils/addressLines';
import { formatStoredDay, validateDateOfBirth } from '@/utils/dates';
import { LegalNameInput, useLegalName } from './legalName';
import { holdForEditing, typedDate } from './submissionDetails';
import { useResubmission } from './useResubmission';

const NO_ADDRESS = 'Please select your legal address.';

export interface VerifyCIPEditSubmissionDetailsParams {
  /** Fills the field of the digits. */
  last4SSN?: string;
}

const DIGITS = /^\d{0,4}$/;

const addressFlow: AddressFlow = {
  addressDetails: { type: 'LEGAL', isCIPFlow: true },
  returnRoute: { route: 'VerifyCIPEditSubmissionDetails', params: {} },
  nextRoute: 'VerifyCIPEditSubmissionDetails',
};

function storedBirthday(): string {
  const { dateOfBirth } = store.getState().user.user;
  return dateOfBirth ? formatStoredDay(dateOfBirth, 'MM/DD/YYYY') : '';
}

/** Everything that an identity check compares, to be corrected and sent again. */
export function VerifyCIPEditSubmissionDetails() {
  const { last4SSN = '' } = useRoute<'VerifyCIPEditSubmissionDetails'>().params ?? {};
  const name = useLegalName();
  const { submit, loading } = useResubmission();
  const [birthday, setBirthday] = useState(storedBirthday);
  const [digits, setDigits] = useState(() => (DIGITS.test(last4SSN) ? last4SSN : ''));
  useLongAbsence(LONGEST_ABSENCE_MS, () => setDigits(''));
  const { isValid, errorMsg } = useByClock(() => validateDateOfBirth(birthday));
  // Checked without an address, the digits would fail and cost a try.
  const hasAddress = useSelector(({ user }: RootState) => !!user.addressLegal.addressId);
  const canSubmit = hasAddress && name.isReady && digits.length === 4 && isValid;

  return (
    <PageSafeArea style={plainPage.page}>
      <KeyboardRoom>
        <SmartScroll
          showHeaderAfter={45}
          header={<NavBarTop alignment="center" />}
          keyboardShouldPersistTaps="handled"
        >
          <NavBarTop alignment="center" />
          <View style={styles.content}>
            <Text accessibilityRole="header" style={typo.h6}>
              Your information doesn’t match.
            </Text>
            <Text style={styles.text}>Please review, update to the correct details and submit again.</Text>
            <View {...replayPrivate}>
              <LegalNameInput
                isFilled
                part="firstName"
                fieldHeader="Legal Name"
                control={name.control}
                problem={name.problems.firstName}
                isLocked={loading}
              />
              <LegalNameInput
                isFilled
                part="lastName"
                control={name.control}
                problem={name.problems.lastName}
                isLocked={loading}
              />
              <LegalAddress />
              <Text style={styles.label}>
                {'Date Of Birth '}
                <Text style={styles.grey}>(mm/dd/yyyy)</Text>
              </Text>
              <TextInput
                accessibilityLabel="Date Of Birth"
                defaultStyle={false}
                keyboardType="number-pad"
                maxLength={10}
                editable={!loading}
                value={birthday}
                onChangeText={(typed) => setBirthday(typedDate(typed, birthday))}
                style={styles.field}
              />
              <LiveRegion says={isValid ? '' : errorMsg} role="alert" style={styles.errorLine}>
                <Text style={styles.error}>{!isValid && errorMsg}</Text>
              </LiveRegion>
              <Text style={styles.label}>Last 4 Digits of SSN / ITIN</Text>
              <View style={styles.number}>
                <Text style={styles.grey}>xxx-xx-</Text>
                <TextInput
                  accessibilityLabel="Last 4 Digits of SSN / ITIN"
                  defaultStyle={false}
                  keyboardType="number-pad"
                  maxLength={4}
                  editable={!loading}
                  value={digits}
                  onChangeText={(typed) => DIGITS.test(typed) && setDigits(typed)}
                  style={styles.digits}
                />
              </View>
            </View>
          </View>
        </SmartScroll>
        <SafeAreaView edges={['bottom']} style={styles.footer}>
          <Button
            theme="primary2"
            title="Re-submit"
            disabled={!canSubmit}
            isLoading={loading}
            onPress={() =>
              name.submit((legalName) => submit({ ...legalName, dateOfBirth: birthday, last4SSN: digits }))
            }
          />
        </SafeAreaView>
      </KeyboardRoom>
      <AwayCover />
    </PageSafeArea>
  );
}

function LegalAddress() {
  const navigation = useNavigation();
  const address = useSelector(({ user }: RootState) => user.addressLegal);
  const { street, place, country } = addressLines(address);

  const [progress, setProgress] = useState<'loading' | 'loaded' | 'failed'>('loading');

  const load = () =>
    fetchUserAddress(false).then(
      () => setProgress('loaded'),
      () => {
        setProgress('failed');
        logErrorMessage({ fileName: 'VerifyCIPEditSubmissionDetails', functionName: 'fetchUserAddress' });
      },
    );
  useEffect(() => void load(), []);
  useAskAgain(progress === 'failed', load);

  function edit() {
    holdForEditing(address);
    navigation.navigate('AddressEntryForm', addressFlow);
  }

  return (
    <View style={styles.address}>
      <View style={styles.addressBar}>
        <Text style={styles.label}>Legal Address</Text>
        <View style={styles.links}>
          <Text
            role="link"
            onPress={() => navigation.navigate('SelectAddress', addressFlow)}
            style={styles.link}
          >
            Select New
          </Text>
          <Text style={styles.grey}>|</Text>
          <Text role="link" onPress={edit} style={styles.link}>
            Edit
          </Text>
        </View>
      </View>
      {address.addressId ? (
        <Text style={typo.p3}>{`${street}\n${place}\n${country}`}</Text>
      ) : (
        <LiveRegion says={progress === 'loading' ? '' : NO_ADDRESS} role="alert">
          <Text style={styles.error}>{progress !== 'loading' && NO_ADDRESS}</Text>
        </LiveRegion>
      )}
    </View>
  );
}

const field = {
  ...typo.p2,
  height: 44,
  paddingHorizontal: size.fixed.small,
  borderRadius: 10,
  backgroundColor: colors.black_500,
};

const styles = StyleSheet.create({
  content: { gap: size.fixed.extraSmall, padding: size.fixed.regular },
  text: { ...typo.p3, marginBottom: size.fixed.small, color: colors.secondaryText },
  label: { ...typo.p4Bold, marginBottom: size.fixed.extraSmall },
  grey: { ...typo.p4, color: colors.secondaryText },
  address: { marginBottom: size.fixed.regular },
  addressBar: { ...layout.row.init, justifyContent: 'space-between' },
  links: { ...layout.row.init, gap: size.fixed.extraSmall },
  link: { ...typo.p4Bold, color: colors.linkText },
  field,
  // Keeps its room without an error, or the field below would jump.
  errorLine: { minHeight: size.fixed.regular },
  error: { ...typo.c1, color: colors.red_100 },
  number: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall },
  digits: { ...field, flex: 1 },
  footer: { padding: size.fixed.regular },
});
