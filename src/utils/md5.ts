import { hash } from 'spark-md5';

/** Of the text's UTF-8 bytes: 32 lower-case digits. Other members' phones make the same of the same contact. */
export const md5 = (text: string): string => hash(text);
