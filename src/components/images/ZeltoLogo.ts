import { drawing } from '../icons/Drawing';
import { logoShape } from '../icons/logoShape';

/** By itself, since a card shows it and no other logo. */
export const ZeltoLogo = drawing(logoShape);
