/*
 * Draws the right side of HeaderNavigation from flags: an optional first element, a help button, a
 * question button and an invitation. The fills come from the look that headerLook made for the
 * theme. Both support buttons open the same messenger, while the invitation navigates to Invite.
 * With no flag set and no first element the row stays empty.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { intercom } from '@/api/helpCentre';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { ButtonSize, CircleButton } from '../buttons/CircleButton';
import { RoundedButton } from '../buttons/RoundedButton';
import { icons } from '../icons/icons';
import { Touchable } from '../primitives/Touchable';
import type { HeaderTheme, headerLook } from './headerThemes';

interface HeaderActionsProps {
  theme: HeaderTheme;
  look: ReturnType<typeof headerLook>;
  isSpaced: boolean;
  first?: ReactNode;
  hasHelp: boolean;
  helpElement?: ReactNode;
  hasQuestion: boolean;
  /**
   * Counts only together with hasQuestion; alone it draws nothing.
   */
  hasFiveDollar: boolean;
}

/** The buttons at the right end of a header. */
export function HeaderActions({
  theme,
  look,
  isSpaced,
  first,
  hasHelp,
  helpElement,
  hasQuestion,
  hasFiveDollar,
}: HeaderActionsProps) {
  const navigation = useNavigation();
  // Is false when the buttons are not spaced, which React Native accepts as no style. The first
  // element ignores this and is spaced either way.
  const space = isSpaced && styles.spaced;
  const circle = [styles.circle, { backgroundColor: look.fill }];
  // The question icon is picked by theme, whereas the help icon takes its colour as a prop:
  // look.textColor, or black_100 where the theme leaves that undefined.
  const Question = theme === 'white' ? icons.navigation.Question : icons.navigation.QuestionWhite;

  return (
    <View style={[styles.row, (isSpaced || !!first) && styles.reach]}>
      {first && <View style={styles.spaced}>{first}</View>}
      {hasHelp && (
        <Touchable accessibilityLabel="Help" onPress={intercom.showMessenger} style={space}>
          {helpElement ?? (
            <CircleButton size={ButtonSize.md} hasBackground style={circle}>
              <icons.navigation.Question
                width="100%"
                height="100%"
                color={look.textColor ?? colors.quarla.functional.black_100}
              />
            </CircleButton>
          )}
        </Touchable>
      )}
      {hasQuestion && (
        <Touchable accessibilityLabel="Ask a question" onPress={intercom.showMessenger} style={space}>
          <CircleButton size={ButtonSize.md} hasBackground style={circle}>
            <Question width="100%" height="100%" />
          </CircleButton>
        </Touchable>
      )}
      {hasQuestion && hasFiveDollar && (
        <View style={space}>
          <RoundedButton
            presentation="subtle"
            buttonText="Get $5"
            textColor={look.textColor}
            onPress={() => navigation.navigate('Invite')}
            style={{ backgroundColor: look.fill }}
          />
        </View>
      )}
    </View>
  );
}

/**
 * One value serves both the padding and the negative margin, so they cancel out: a spaced button
 * grows by INSET above and below, and the row takes the same amount back.
 */
const INSET = size.fixed.extraSmall;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // The room around the buttons takes touches; it does not push the bar down.
  reach: { marginVertical: -INSET },
  spaced: { paddingLeft: INSET, paddingVertical: INSET },
  circle: { padding: 7 },
});
