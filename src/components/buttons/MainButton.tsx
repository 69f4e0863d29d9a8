import { RoundedButton, type RoundedButtonProps } from './RoundedButton';

/** What a page is there for: one button, as wide as the page, in the brand's colours. */
export const MainButton = (props: RoundedButtonProps) => (
  <RoundedButton isFullWidth size="button1" presentation="gradient-horizontal" theme="dual6" {...props} />
);
