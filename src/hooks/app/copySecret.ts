import { logError } from '@/api/logger';
import { clipboard } from '@/platform/clipboard';

/** Nobody is told that something was copied unless it was. */
export function copyText(text: string, onCopied?: () => void): void {
  clipboard.setText(text).then(onCopied, (error) => {
    logError(error, { fileName: 'copyText', functionName: 'copyText' });
  });
}
