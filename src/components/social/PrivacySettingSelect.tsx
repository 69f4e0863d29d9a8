/*
 * Draws one radio row for each entry of a settings record, in the order of its keys, and hands the
 * key of a pressed row to the caller's function. It keeps no state: the check mark moves only when
 * the caller passes a new current value.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { RuleDivider } from '../dividers/RuleDivider';
import { POST_PRIVACY_SETTING, type PrivacySettings, type UserPrivacySetting } from './privacySettings';

/**
 * The pair has the shape that `useState` returns, but a caller may put its own function second, as
 * `PostPrivacySelectorModal` does to close itself after the choice. What that function returns is
 * dropped, so one that returns a promise has to deal with its failure itself.
 */
export interface PrivacySettingSelectProps {
  /** The current value, and what a pressed option is told to. */
  privacySettingState: readonly [
    UserPrivacySetting | null | undefined,
    (setting: UserPrivacySetting) => unknown,
  ];
  /**
   * Changes the wording and order of the rows, not the values that can be chosen.
   */
  privacySettings?: PrivacySettings;
}

/** The list with which every choice of who sees something is made. */
export function PrivacySettingSelect({
  privacySettingState: [current, choose],
  privacySettings = POST_PRIVACY_SETTING,
}: PrivacySettingSelectProps) {
  return (
    <View accessibilityRole="radiogroup">
      {(Object.keys(privacySettings) as UserPrivacySetting[]).map((setting) => {
        const { title, subtitle } = privacySettings[setting];
        // With null or undefined as the current value no row is checked. A checked row can still
        // be pressed and reports its setting again.
        const isCurrent = setting === current;
        return (
          <Fragment key={setting}>
            <Touchable
              accessibilityRole="radio"
              accessibilityState={{ checked: isCurrent }}
              onPress={() => void choose(setting)}
              style={styles.row}
            >
              <View style={styles.texts}>
                <Text style={typo.title4}>{title}</Text>
                {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
              </View>
              {/* Also on the other rows, where it only keeps the place. */}
              <Icon
                type="Feather"
                name="check"
                size={20}
                color={isCurrent ? colors.quarla.functional.blue : 'transparent'}
              />
            </Touchable>
            <RuleDivider size="sm" />
          </Fragment>
        );
      })}
    </View>
  );
}

/**
 * The texts shrink and stay within 85% of the row, so that a long subtitle wraps instead of
 * pushing the check mark out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: size.fixed.small,
    paddingVertical: size.fixed.small,
  },
  texts: { flexShrink: 1, maxWidth: '85%' },
  subtitle: { ...typo.subtitle4, color: colors.secondaryText, marginTop: 3 },
});
