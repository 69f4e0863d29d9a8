/*
 * Collects card network, messaging and Zelto logos under one object. Its entries are not of one
 * kind: the pictures go into an image's `source`, while `Zelto` is a component.
 */
import type { ImageSourcePropType } from 'react-native';
import { ZeltoLogo } from './ZeltoLogo';

type Picture = ImageSourcePropType;

/**
 * Code that loops over these values cannot treat them alike, because `Zelto` does not fit where a
 * `Picture` is expected.
 */
export const logos = {
  Amex: require('../../../assets/images/quarla/logos/Amex.png') as Picture,
  Discover: require('../../../assets/images/quarla/logos/Discover.png') as Picture,
  Mastercard: require('../../../assets/images/quarla/logos/Mastercard.png') as Picture,
  Visa: require('../../../assets/images/quarla/logos/Visa.png') as Picture,
  /** A drawing: placed as an element, not as a source. */
  Zelto: ZeltoLogo,
  ZeltoMulti2: require('../../../assets/images/quarla/logos/zelto-logo-multi-2.png') as Picture,
  ZeltoSM: require('../../../assets/images/quarla/logos/Zelto-sm.png') as Picture,
  SMS: require('../../../assets/images/quarla/logos/sms.png') as Picture,
  WhatsApp: require('../../../assets/images/quarla/logos/WhatsApp.png') as Picture,
};
