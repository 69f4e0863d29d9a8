import { typo } from '@/theme/typo';

/** The legacy buttons' sizes, each with its text style. The icon lies `iconPosition` from the button's edge. */
export const buttonSizes = {
  round: {
    height: 30,
    paddingHorizontal: 13,
    borderRadius: 17,
    iconOffset: 23,
    iconPosition: 10,
    ...typo.b3,
  },
  small: {
    height: 26,
    paddingHorizontal: 13,
    borderRadius: 17,
    iconOffset: 23,
    iconPosition: 10,
    ...typo.b3,
  },
  medium: {
    height: 38,
    paddingHorizontal: 20,
    borderRadius: 100,
    iconOffset: 35,
    iconPosition: 15,
    ...typo.b2,
  },
  large: {
    height: 45,
    paddingHorizontal: 18,
    borderRadius: 50,
    iconOffset: 22,
    iconPosition: 18,
    ...typo.b1,
  },
  extraLarge: {
    height: 55,
    paddingHorizontal: 18,
    borderRadius: 50,
    iconOffset: 22,
    iconPosition: 18,
    ...typo.b1,
  },
};
