/** On a phone the faces are part of the installed app, so there is nothing to wait for. */
export async function loadFonts() {}
