import { useState } from 'react';
import { logError } from '@/api/logger';

/** Runs a hook's own requests one at a time, and tells which one is on its way. A failed one is logged, and no more. */
export function useRequestStep<Step extends string>(fileName: string) {
  const [step, setStep] = useState<Step>();

  async function take(functionName: Step, request: () => Promise<unknown>): Promise<void> {
    if (step) return;
    setStep(functionName);
    try {
      await request();
    } catch (error) {
      logError(error, { fileName, functionName });
    }
    setStep(undefined);
  }

  return { step, take };
}
