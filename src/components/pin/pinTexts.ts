/*
 * Holds the wording for the stages of a PIN pad: usePinPad takes enableTexts once the sensor offer
 * is accepted, else confirmTexts after a first entry, else startTexts.
 */
import type { PinCommand } from '@/hooks/security/usePinAuth';

interface Texts {
  title: string;
  description: string;
}

const protects = 'This helps protect your Zelto account.';

/**
 * The commands create, update and reset share the second wording.
 */
export const startTexts = (command: PinCommand): Texts =>
  command === 'check'
    ? { title: 'Enter your PIN', description: `Enter your secure 4-digit PIN. ${protects}` }
    : { title: 'Create a PIN', description: `Create a secure 4-digit PIN. ${protects}` };

export const confirmTexts: Texts = {
  title: 'Confirm your PIN',
  description: 'Re-enter your 4-digit PIN to confirm.',
};

export const enableTexts = (sensorName: string): Texts => ({
  title: `Enable ${sensorName}`,
  description: `Enter your secure 4-digit PIN to enable ${sensorName} and complete your transaction.`,
});
