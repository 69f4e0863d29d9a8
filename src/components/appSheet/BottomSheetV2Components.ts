import type { ComponentType } from 'react';

export type BottomSheetName = 'MoveFasterWithBiometrics' | 'RateApp' | 'NotificationPrompt';

/** The sheets that the app-wide bottom sheet can show. */
// biome-ignore lint/suspicious/noExplicitAny: each sheet has properties of its own
export const BottomSheetV2Components: Partial<Record<BottomSheetName, ComponentType<any>>> = {};
