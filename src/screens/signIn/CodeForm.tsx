import type { ReactNode } from 'react';
import { CodeInput } from '@/components/inputs/CodeInput';
import { ResetForm } from '@/components/page/ResetForm';

const CODE_LENGTH = 6;

interface CodeFormProps {
  code: string;
  onChangeCode: (code: string) => void;
  subTitle: string;
  /** The way to another code. */
  resend: ReactNode;
  isLoading?: boolean;
  /** Called with a whole code only. */
  onSubmit: () => void;
}

/** Asks for a code that was sent to the member. */
export function CodeForm({ code, onChangeCode, onSubmit, ...look }: CodeFormProps) {
  const isComplete = code.length === CODE_LENGTH;

  function submit() {
    if (isComplete) onSubmit();
  }

  return (
    <ResetForm
      {...look}
      title="Enter 6-digit code"
      input={
        <CodeInput
          autoFocused
          codeLength={CODE_LENGTH}
          value={code}
          onChangeText={onChangeCode}
          onFilled={submit}
        />
      }
      buttonText="Submit"
      isValid={isComplete}
      onSubmit={submit}
    />
  );
}
