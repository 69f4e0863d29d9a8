/*
 * Offers two reminders of a party, one after the other. Until push messages are granted, a button
 * to enable them stands above a calendar button that is disabled. Once they are granted that first
 * button goes, and the calendar button opens until the event has been added.
 */
import { StyleSheet, View } from 'react-native';
import { useByClock } from '@/hooks/app/useByClock';
import { usePushGranted } from '@/hooks/notifications/usePushGranted';
import { partyEvent } from '@/hooks/parties/partyEvent';
import { useAddToCalendar } from '@/hooks/parties/useAddToCalendar';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { RoundedButton } from '../../buttons/RoundedButton';
import { Icon } from '../../icons/Icon';
import { Text } from '../../primitives/Text';
import { DismissButton, type PartySheetProps } from './SheetFoot';

const { black_100, powder } = colors.quarla.functional;

/** Helps not to miss the start: by a notification, and then by the phone's calendar as well. */
export function AddToCalendarModal({ partyData, closeModal }: PartySheetProps) {
  const { isGranted, enableNotifications } = usePushGranted();
  // The event is made inside the clock hook, and useAddToCalendar gets the one that is current at
  // each render.
  const { isAdded, addEventToCalendar } = useAddToCalendar(useByClock(() => partyEvent(partyData)));
  // Decides the button's look as well as whether it can be pressed. Granted and not added: accent
  // colours, "Add to calendar". Granted and added: disabled, with a check and "Added to calendar".
  // Not granted: disabled too, but the label still goes by isAdded alone.
  const canAdd = isGranted && !isAdded;
  return (
    <View style={styles.content}>
      <Text center accessibilityRole="header" style={typo.h6}>
        Don’t miss out on the fun
      </Text>
      <Text center style={typo.cardBody1}>
        Turn on notifications or add this party to your calendar for a reminder when it’s live.
      </Text>
      {!isGranted && (
        <RoundedButton
          isFullWidth
          size="button1"
          presentation="accent"
          buttonText="Enable notifications"
          onPress={enableNotifications}
        />
      )}
      <RoundedButton
        isFullWidth
        size="button1"
        disabled={!canAdd}
        presentation={canAdd ? 'accent' : 'heavy'}
        textColor={canAdd ? black_100 : powder}
        buttonText={isAdded ? 'Added to calendar' : 'Add to calendar'}
        leftElement={isAdded && <Icon type="Zelto" name="Check" size={16} color={powder} />}
        onPress={addEventToCalendar}
        style={!canAdd && styles.closed}
      />
      <DismissButton onPress={closeModal} />
    </View>
  );
}

/**
 * The border of the closed button has the colour of its label.
 */
const styles = StyleSheet.create({
  content: { gap: size.fixed.small },
  closed: { borderWidth: 2, borderColor: powder },
});
