/*
 * Wraps a `Popover` with a ready-made content of title, subtitle, icon and button, and toggles it
 * by timer once `ready` holds. The timer, the button and the parent's handle all go through the
 * same `toggleTooltip`, so whether the tip is open is known to the popover alone.
 */
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { Button } from '../buttons/Button';
import { Divider } from '../dividers/Divider';
import { Icon, markOf, type NamedIcon } from '../icons/Icon';
import { Text } from '../primitives/Text';
import { Popover, type PopoverHandle, type PopoverProps } from './Popover';

export interface EphemeralToolTipHandle {
  toggleTooltip(): void;
}

/**
 * `ref` is left out of the popover's properties because the one here carries
 * `EphemeralToolTipHandle`; `popover` because the content is built below.
 */
export type EphemeralToolTipProps = Omit<PopoverProps, 'ref' | 'popover'> & NamedIcon & ToolTipContent;

interface ToolTipContent {
  ref?: Ref<EphemeralToolTipHandle>;
  ready?: boolean;
  title?: string;
  subtitle?: string;
  buttonTitle?: string;
  buttonOnPress?: () => void;
}

const OPENING_DELAY_MS = 500;

/** A tooltip that opens by itself each time its screen does. */
export function EphemeralToolTip({
  ref,
  ready = true,
  title,
  subtitle,
  iconName,
  iconType,
  buttonTitle,
  buttonOnPress,
  position = 'bottom',
  offset = 68,
  ...rest
}: EphemeralToolTipProps) {
  const tip = useRef<PopoverHandle>(null);
  const toggleTooltip = () => tip.current?.toggle();
  // Without a dependency list the handle is made anew after each drawing.
  useImperativeHandle(ref, () => ({ toggleTooltip }));

  // While `ready` is false the timer runs out without effect. A change of `ready` clears the old
  // timer and starts a full 500 ms again, and unmounting clears it too, so no toggle comes after
  // the screen has gone.
  useEffect(() => {
    const timer = setTimeout(() => {
      if (ready) toggleTooltip();
    }, OPENING_DELAY_MS);
    return () => clearTimeout(timer);
  }, [ready]);

  // Needs both name and type. Taking them apart above loses the tie between the two, which the
  // cast restores for `markOf`.
  const icon = iconName && iconType && (
    <Icon {...markOf({ iconType, iconName } as NamedIcon)} size={30} color={colors.orange_100} />
  );
  // A title without a handler, or the reverse, draws no button.
  const button = buttonTitle && buttonOnPress && (
    <Button
      widthAuto
      size="medium"
      theme="primary2"
      title={buttonTitle}
      onPress={() => {
        // The tip is toggled before the caller's action runs, so an action that leads elsewhere
        // does not come first.
        toggleTooltip();
        buttonOnPress();
      }}
    />
  );
  // `rest` may replace the settings above it, but not `popover`, which follows it. The default
  // offset of 68 counts only for a tip at the bottom; elsewhere the offset is left undefined, even
  // one that the caller gave.
  return (
    <Popover
      ref={tip}
      width="95%"
      position={position}
      backgroundColor={colors.quarla.functional.white}
      offset={position === 'bottom' ? offset : undefined}
      containerStyle={styles.container}
      {...rest}
      popover={
        <View style={styles.content}>
          {!!title && (
            <Text center style={[typo.h6, styles.title]}>
              {title}
            </Text>
          )}
          <Text style={typo.p4}>{subtitle}</Text>
          {(icon || button) && (
            <>
              <Divider paddingSize={20} />
              <View style={styles.row}>
                {icon || <View />}
                {button}
              </View>
            </>
          )}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'flex-start', padding: 20, paddingTop: 15 },
  content: { width: '100%' },
  title: { marginBottom: 10 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
