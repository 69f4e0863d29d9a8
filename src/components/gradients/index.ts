export { BorderGradient } from './BorderGradient';
export { GradientBackground } from './GradientBackground';
export { GradientBorderView } from './GradientBorderView';
export { LinearTextGadient } from './LinearTextGadient';
export { PaddedGradientBorder } from './PaddedGradientBorder';
export { PlaceholderGraidnet } from './PlaceholderGraidnet';
