/** Up to 20 letters, digits, underscores and blanks, but no blank at the start. */
export const isNickname = (text: string): boolean => /^\w[\w\s]{0,19}$/.test(text);
