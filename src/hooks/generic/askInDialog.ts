import { system } from '@/platform/system';
import type { DialogButton } from '@/platform/system/types';

interface Question<Answer extends string> {
  title: string;
  message: string;
  /** The last one is the way on. */
  buttons: { text: Answer; style?: DialogButton['style'] }[];
  /** Only a button ends it. */
  needsAnswer?: boolean;
}

/** Asks in the phone's own dialog. Answers with the text of the button, or with nothing when the member closed the dialog. */
export const askInDialog = <Answer extends string>({
  title,
  message,
  buttons,
  needsAnswer = false,
}: Question<Answer>) =>
  new Promise<Answer | undefined>((resolve) => {
    system.dialog(
      title,
      message,
      buttons.map((button) => ({ ...button, onPress: () => resolve(button.text) })),
      { cancelable: !needsAnswer, onDismiss: () => resolve(undefined) },
    );
  });
