import { drawing } from '../icons/Drawing';
import { logoShape } from '../icons/logoShape';

/** By itself, since the first screen shows it and no other logo. */
export const ZeltoLogo = drawing(logoShape);
