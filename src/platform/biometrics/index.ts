import { standIns } from '../standIns';
import { askOutcome } from '../standIns/ask';
import type { Biometrics } from './types';

export const biometrics: Biometrics = {
  sensor: async () => standIns.get('sensor'),
  async prompt(message) {
    const outcome = await askOutcome(
      'biometrics',
      message,
      'The phone looks at the face or the finger here.',
    );
    if (outcome === 'fail') throw new Error('The biometric sensor failed.');
    return { success: outcome === 'succeed' };
  },
};
