export { type DrawingProps, drawing, type IconDrawing } from './Drawing';
export { Icon, type IconProps } from './Icon';
export {
  actions,
  expressiveIcons,
  fullColor,
  icons,
  libraryIcons,
  navigation,
  otherIcons,
  primary,
  securityAndPrivacy,
  socialIcons,
  status,
  virtualCardIcons,
  wallet,
} from './icons';
