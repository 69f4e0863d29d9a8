import { type AccessibilityRole, Platform } from 'react-native';

/** An iPhone has no word for an app's own tabs: it would read them as plain text. With this one it says "selected, button". */
export const spokenRole = <Role extends AccessibilityRole | undefined>(role: Role): Role | 'button' =>
  role === 'tab' && Platform.OS === 'ios' ? 'button' : role;
