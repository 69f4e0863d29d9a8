import { logError } from '@/api/logger';
import { clipboard } from '@/platform/clipboard';

/** For card numbers, codes and PINs. Nobody is told that something was copied unless it was. */
export function copySecret(text: string, onCopied?: () => void): void {
  clipboard.setText(text, { isSecret: true }).then(onCopied, (error) => {
    logError(error, { fileName: 'copySecret', functionName: 'copySecret' });
  });
}
