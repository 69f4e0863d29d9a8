import { drawing } from '../icons/Drawing';

/** By itself, since the first screen shows it and no other logo. */
export const ZeltoLogo = drawing('Zelto');
