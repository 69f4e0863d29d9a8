/*
 * Builds the two lists of entries for a settings page, security and privacy, from the user in the
 * store and the state of two switches. An entry either leads to another page through onPress or
 * carries a switch in rightElement. The PIN pad belongs to the caller: its open and close actions
 * go into the biometrics hook, and onPinProven comes back out for the caller to run after the PIN
 * has been proven. The lists are rebuilt on every render, so they follow both switches.
 */
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { HelpCenterArticle, intercom } from '@/api/helpCentre';
import { LabelledSwitch } from '@/components/inputs/LabelledSwitch';
import { TrustStatus } from '@/constants/appEnums';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useMemberSwitch } from '@/hooks/members/useMemberSwitch';
import { BioAuthTypeMapping } from '@/hooks/security/sensors';
import type { RootState } from '@/store/store';
import { useBiometricsSwitch } from './useBiometricsSwitch';

export interface MenuEntry {
  /**
   * The credit entry has none, so a list cannot rely on it as a key.
   */
  id?: number;
  title: string;
  subtitle: string;
  onPress?: () => void;
  /** A switch in place of the way to another page. */
  rightElement?: ReactNode;
  titleInfoIcon?: () => void;
}

interface MenuActions {
  openChangePinModal: () => void;
  openCheckPinModal: () => void;
  closeCheckPinModal: () => void;
}

export function usePrivacyAndSecurityMenuOptions(actions: MenuActions) {
  const navigation = useNavigation();
  const { phoneNumber, hasPinCode, trustStatus } = useSelector(({ user }: RootState) => user.user);
  const biometrics = useBiometricsSwitch({
    open: actions.openCheckPinModal,
    close: actions.closeCheckPinModal,
  });
  const credit = useMemberSwitch('allowCreditReporting');
  const isTrusted = trustStatus === TrustStatus.PASS;
  const { biometryType } = biometrics;

  const securityOptions: MenuEntry[] = [
    {
      id: 2,
      title: 'Password',
      subtitle: 'Set your password',
      onPress: () => navigation.navigate('ResetPassword', { phoneNumber }),
    },
    {
      id: 3,
      title: 'PIN',
      subtitle: 'Update your 4-digit PIN',
      onPress: hasPinCode ? actions.openChangePinModal : () => navigation.navigate('CreatePin'),
    },
  ];
  // The switch asks for the PIN before it changes anything, so a member without one does not get
  // it. A biometryType that is empty or 'NONE' leaves the entry out too, and the list then has
  // three entries instead of four.
  if (hasPinCode && biometryType && biometryType !== 'NONE') {
    const name = BioAuthTypeMapping[biometryType];
    securityOptions.push({
      id: 4,
      title: name,
      subtitle: `Enable ${name} on this device`,
      rightElement: (
        <LabelledSwitch
          label={name}
          value={biometrics.isBiometryEnabled}
          disabled={biometrics.isSaving}
          onChange={biometrics.toggle}
        />
      ),
    });
  }
  // Pushed after the biometrics entry so that it stays last. Any trustStatus other than PASS, a
  // missing one included, gets the review entry.
  securityOptions.push(
    isTrusted
      ? {
          id: 6,
          title: 'Limits & Verification',
          subtitle: 'Manage your spend limits',
          onPress: () => navigation.navigate('LimitsAndVerifications'),
        }
      : {
          id: 5,
          title: 'Review & Verification',
          subtitle: 'Verify & Manage your account status',
          onPress: () => navigation.navigate('ReviewAndVerifications'),
        },
  );

  const privacyOptions: MenuEntry[] = [
    {
      id: 1,
      title: 'Post Privacy Settings',
      subtitle: 'Manage who sees your posts',
      onPress: () => navigation.navigate('SocialStack', { screen: 'EditPostPrivacySettings' }),
    },
    {
      title: 'Build Your Credit',
      subtitle: 'Fee-free credit building',
      titleInfoIcon: () => void intercom.showArticle(HelpCenterArticle.BUILDING_CREDIT_WITH_ZELTO),
      rightElement: (
        <LabelledSwitch
          label="Build Your Credit"
          value={credit.isOn}
          disabled={credit.isSaving}
          onChange={credit.change}
        />
      ),
    },
  ];

  return { securityOptions, privacyOptions, onPinProven: biometrics.onPinProven };
}
