/*
 * Opens a `Popover` by itself a short while after mounting, unless the Redux store already records
 * that it was dismissed for good. An effect starts a timer, and the timer calls `toggle` through
 * the popover's ref. The "don't show again" press closes the note and then dispatches the key,
 * which turns the selected flag true and reruns the effect with that flag. Whether the note is
 * open is known to `Popover` alone, so `toggle` here means "flip", not "open".
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { type RootState, store } from '@/store/store';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { Button } from '../buttons/Button';
import { Icon } from '../icons/Icon';
import { Text } from '../primitives/Text';
import { Touchable } from '../primitives/Touchable';
import { Popover, type PopoverHandle, type PopoverProps } from './Popover';

/**
 * Whatever is not read here goes on to `Popover`, after the default width, background and
 * container style, so a caller's value for these replaces the default. `popover` is narrowed from
 * any node to a string because it is set inside a `Text`.
 */
export interface PersistentTooltipProps extends Omit<PopoverProps, 'ref' | 'popover'> {
  /** Under which "don't show again" is remembered. Without it the tooltip comes back each time. */
  persistKey?: string;
  ready?: boolean;
  popover?: string;
  title?: string;
  buttonTitle?: string;
  buttonOnPress?: () => void;
  action?: ReactNode;
  /** Adds a chevron that runs it. */
  onPress?: () => void;
  isDarkTheme?: boolean;
  showDismissMessage?: boolean;
  toggleTime?: number;
  /** Toggles even when it was dismissed for good. */
  isVirtualCard?: boolean;
}

const { black_100, black_350, black_450, white } = colors.quarla.functional;

/** An introduction that opens by itself until the member has seen enough of it. */
export function PersistentTooltip({
  persistKey,
  ready = true,
  popover,
  title,
  buttonTitle,
  buttonOnPress,
  action,
  onPress,
  isDarkTheme = false,
  showDismissMessage = true,
  toggleTime = 500,
  isVirtualCard = false,
  ...rest
}: PersistentTooltipProps) {
  const tip = useRef<PopoverHandle>(null);
  // Without a key this is false, so such a tooltip is never held back by the store. An entry
  // counts as dismissed when it is exactly `true`.
  const isDismissed = useSelector(
    (state: RootState) => !!persistKey && state.introTooltip[persistKey] === true,
  );

  useEffect(() => {
    const timer = setTimeout(() => {
      if ((ready && !isDismissed) || isVirtualCard) tip.current?.toggle();
    }, toggleTime);
    // A change of `ready`, the key or the flag drops the pending timer before a new one starts,
    // and unmounting drops it too. Otherwise two timers could both toggle, and the second would
    // close what the first had opened.
    return () => clearTimeout(timer);
  }, [ready, persistKey, isDismissed]);

  // Closes first, then remembers. A tap outside the note is handled inside `Popover` and writes
  // nothing to the store, so after that the tooltip opens again on the next mount.
  const dismiss = () => {
    tip.current?.toggle();
    if (persistKey) store.dispatch({ type: 'SET_INTRO_TOOLTIP', [persistKey]: true });
  };

  const textColor = isDarkTheme ? black_350 : black_100;
  return (
    <Popover
      ref={tip}
      width="90%"
      backgroundColor={isDarkTheme ? black_100 : white}
      containerStyle={styles.container}
      {...rest}
      popover={
        <View style={styles.content}>
          <View style={styles.column}>
            {!!title && (
              <Text style={[typo.h8, styles.title, { color: isDarkTheme ? black_450 : black_100 }]}>
                {title}
              </Text>
            )}
            <Text style={[typo.c2, { color: textColor }, !!onPress && styles.besideChevron]}>{popover}</Text>
            {buttonTitle && buttonOnPress && (
              <Button
                widthAuto
                size="small"
                theme="party_watch"
                title={buttonTitle}
                textStyle={typo.b3}
                onPress={() => buttonOnPress()}
                containerStyle={styles.button}
              />
            )}
            {action}
            {showDismissMessage && (
              <Touchable onPress={dismiss} style={styles.dismiss}>
                <Text style={[typo.c2, styles.bold, { color: textColor }]}>Don’t show me this again</Text>
              </Touchable>
            )}
          </View>
          {onPress && (
            <Icon
              type="FontAwesome"
              name="angle-right"
              size={20}
              color={isDarkTheme ? white : black_100}
              containerStyle={styles.chevron}
              aria-label="More"
              onPress={onPress}
            />
          )}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'flex-start', padding: 20, paddingRight: 35, paddingTop: 15 },
  content: { flexDirection: 'row', justifyContent: 'space-between', width: '100%' },
  column: { flexShrink: 1 },
  title: { marginBottom: 6 },
  besideChevron: { paddingRight: 20 },
  button: { marginTop: 15 },
  dismiss: { marginTop: 16 },
  bold: { fontWeight: 'bold' },
  chevron: { marginLeft: 10 },
});
