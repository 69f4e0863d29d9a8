import { system } from '@/platform/system';

type ButtonType = 'default' | 'cancel' | 'destructive';

export interface ConfirmationPrompt {
  title?: string;
  description?: string;
  denyButtonText: string;
  denyButtonType?: ButtonType;
  onDeny?: () => void;
  acceptButtonText: string;
  acceptButtonType?: ButtonType;
  onAccept?: () => void;
  /** The member closed the dialog without a choice. */
  onDismiss?: () => void;
  cancelable?: boolean;
}

/** Callers hand on route parameters and records of the backend, which no type checks. */
const callable = (value: unknown) => (typeof value === 'function' ? (value as () => void) : undefined);

export function askConfirmationPrompt(prompt: ConfirmationPrompt): void {
  system.dialog(
    prompt.title,
    prompt.description,
    [
      { text: prompt.denyButtonText, style: prompt.denyButtonType, onPress: callable(prompt.onDeny) },
      { text: prompt.acceptButtonText, style: prompt.acceptButtonType, onPress: callable(prompt.onAccept) },
    ],
    { cancelable: prompt.cancelable ?? true, onDismiss: callable(prompt.onDismiss) },
  );
}

/** Asks the member in the phone's own dialog. */
export const useConfirmationPrompt = () => ({ askConfirmationPrompt });
