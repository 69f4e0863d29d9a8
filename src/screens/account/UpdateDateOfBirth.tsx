/*
 * Collects a birthday, saves it and then moves on. The picker reports the date and its validity
 * separately; validity unlocks the button, and the button runs submit. After a successful save
 * submit refreshes the member and the challenges and calls leave, which opens nextRoute or goes
 * back. In the identity check the same submit hangs on step buttons instead of the single main
 * button, and in both cases a cover lies over the page while saving.
 */
import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { MainButton } from '@/components/buttons/MainButton';
import { StepButtons } from '@/components/buttons/StepButtons';
import { DateOfBirthPicker } from '@/components/inputs/DateOfBirthPicker';
import { Cover } from '@/components/overlays/Cover';
import { PlainPage } from '@/components/page/PlainPage';
import { LiveRegion } from '@/components/primitives/LiveRegion';
import { Text } from '@/components/primitives/Text';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { reloadChallenges, useChallenges } from '@/hooks/challenges/useChallenges';
import { updateUserDetails } from '@/hooks/members/useUpdateUserDetails';
import { getAndUpdateUserToRedux } from '@/hooks/session/loadMember';
import { NavigationService, type RouteName } from '@/navigation/NavigationService';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import type { DateOfBirthCheck } from '@/utils/dates';
import { soon } from '@/utils/within';

export interface UpdateDateOfBirthParams {
  /** Opened when the birthday is saved; without one the member goes back. */
  nextRoute?: RouteName;
  /**
   * Handed on unchanged with nextRoute, and ignored when there is no nextRoute.
   */
  nextRouteParams?: object;
  /** The birthday is one step of the identity check. */
  isCIPFlow?: boolean;
}

/** Asks a member for the birthday that they have not told yet. */
export function UpdateDateOfBirth() {
  const navigation = useNavigation();
  const { nextRoute, nextRouteParams, isCIPFlow = false } = useRoute<'UpdateDateOfBirth'>().params ?? {};
  useChallenges();
  const [dateOfBirth, setDateOfBirth] = useState('');
  // Starts as invalid but without a message: the button is locked before a date is chosen, yet the
  // member is not shown an error for something they have not done.
  const [{ isValid, errorMsg }, setValidation] = useState<DateOfBirthCheck>({
    isValid: false,
    errorMsg: null,
  });
  const [isSaving, setIsSaving] = useState(false);

  function leave() {
    // The member may have left by themselves while this was saved.
    if (!navigation.isFocused()) return;
    // Goes through NavigationService because the route is known only at run time, as a parameter.
    if (nextRoute) void NavigationService.navigate(nextRoute, nextRouteParams);
    else navigation.goBack();
  }

  async function submit() {
    setIsSaving(true);
    // A falsy result means that nothing was saved. The page then stays open with the chosen date
    // still in state, so the next press sends it again.
    if (await updateUserDetails({ dateOfBirth }, 'your birthday')) {
      // The store should hold the new birthday before the next page opens, but the wait is limited
      // by soon: the birthday is already saved, and a slow member record must not keep the member
      // here.
      await soon(getAndUpdateUserToRedux());
      // The birthday is a step of the account set-up.
      void reloadChallenges('SET_BIRTHDAY');
      leave();
    }
    // Reached after a failure as well as after a success, so the cover also goes away when the
    // page stays open.
    setIsSaving(false);
  }

  return (
    <PlainPage>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <Text center accessibilityRole="header" style={typo.h6}>
          Enter your birthday
        </Text>
        <DateOfBirthPicker setValidation={setValidation} setDateOfBirth={setDateOfBirth} />
        <Text center style={styles.text}>
          You must be over the age of 18 to use Zelto.
        </Text>
        <LiveRegion says={errorMsg} role="alert">
          <Text center style={styles.error}>
            {errorMsg}
          </Text>
        </LiveRegion>
      </ScrollView>
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        {isCIPFlow ? (
          <StepButtons percent={75} isReady={isValid} onNext={submit} />
        ) : (
          <MainButton
            theme="multi2"
            buttonText="Continue"
            disabled={!isValid}
            loading={isSaving}
            onPress={submit}
          />
        )}
      </SafeAreaView>
      {isSaving && (
        <Cover>
          <LiveRegion says="Saving" accessible role="status" aria-label="Saving" style={styles.saving}>
            <ActivityIndicator size="large" color={colors.white} />
          </LiveRegion>
        </Cover>
      )}
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: size.fixed.regular, padding: size.fixed.regular },
  text: { ...typo.p3, color: colors.secondaryText },
  error: { ...typo.p3Bold, color: colors.red_100 },
  footer: { padding: size.fixed.regular },
  saving: {
    ...layout.absolute,
    ...layout.center,
    backgroundColor: colors.quarla.functional.pure_black_half_transparent,
  },
});
