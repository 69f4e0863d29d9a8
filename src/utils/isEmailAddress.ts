import isEmail from 'validator/lib/isEmail';

/** The backend and the mail services take Latin letters only. */
export const isEmailAddress = (text: string) => isEmail(text.trim(), { allow_utf8_local_part: false });
