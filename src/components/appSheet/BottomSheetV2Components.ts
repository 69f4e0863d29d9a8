import type { ComponentType } from 'react';
import type { BottomSheetName } from '@/hooks/appSheet/bottomSheetRef';
import { ShareParty } from '../parties/ShareParty';
import { MoveFasterWithBiometrics } from './MoveFasterWithBiometrics';
import { NotificationPrompt } from './NotificationPrompt';
import { RateApp } from './RateApp';

/** The sheets that the app-wide bottom sheet can show. */
// biome-ignore lint/suspicious/noExplicitAny: each sheet has properties of its own
export const BottomSheetV2Components: Record<BottomSheetName, ComponentType<any>> = {
  MoveFasterWithBiometrics,
  RateApp,
  NotificationPrompt,
  ShareParty,
};

/** The others have a button that closes them. */
export const sheetsWithoutWayOut: readonly BottomSheetName[] = ['ShareParty'];
