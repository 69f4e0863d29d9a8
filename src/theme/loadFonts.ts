import AntDesign from '@expo/vector-icons/AntDesign';
import Feather from '@expo/vector-icons/Feather';
import FontAwesome from '@expo/vector-icons/FontAwesome';

/**
 * On a phone the texts' faces are part of the installed app. The icons' are not: they would come a moment after the page
 * and push aside what stands next to them, so those that most pages show are loaded ahead.
 */
export async function loadFonts() {
  await Promise.all([Feather, FontAwesome, AntDesign].map((icons) => icons.loadFont()));
}
