export { ButtonSize, CircleButton } from './CircleButton';
export { LabelButton } from './LabelButton';
export { MoneyButton } from './MoneyButton';
export { RoundedButton } from './RoundedButton';
export { StepperButton } from './StepperButton';
