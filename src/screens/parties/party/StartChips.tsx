/*
 * Shows the start of a party as small chips. A paused party gets a single chip saying so, and a
 * party without a start date gets none. Otherwise one chip carries the date label, and a countdown
 * joins it on the day itself.
 */
import { StyleSheet, View } from 'react-native';
import { chipText, PartyChip } from '@/components/parties/PartyChip';
import { CountDownTimer } from '@/components/widgets/CountDownTimer';
import { useByClock } from '@/hooks/app/useByClock';
import { startLabel } from '@/hooks/parties/partyStart';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';

/** When the party starts. On its day also how soon. */
export function StartChips({ party }: { party: PurchasePartyRecord }) {
  const { is_paused, start_date } = party;
  return (
    <View style={styles.chips}>
      {is_paused ? (
        <PartyChip text="PAUSED" />
      ) : (
        !!start_date && <StartingAt key={start_date} start={start_date} />
      )}
    </View>
  );
}

/**
 * Mounted with the start date as its key, so a changed date gives a fresh instance instead of one
 * still holding the label of the old date.
 */
function StartingAt({ start }: { start: string }) {
  // Tomorrow becomes today while the page is open and its party stays the same.
  const label = useByClock(() => startLabel(start));

  return (
    <>
      <PartyChip text={label.text} />
      {label.isToday && (
        <PartyChip isDark>
          <CountDownTimer
            usePageContainer={false}
            targetDate={start}
            textToPrepend="Starts in "
            displayControls={hoursAndMinutes}
            textColor={colors.white}
            textStyle={chipText}
          />
        </PartyChip>
      )}
    </>
  );
}

/**
 * Hours and minutes are enough, as the countdown only appears on the starting day.
 */
const hoursAndMinutes = {
  displayOneDay: false,
  displayDays: false,
  displaySeconds: false,
  textAfterHours: 'H ',
  textAfterMinutes: 'M',
};

const styles = StyleSheet.create({
  chips: { ...layout.row.init, flex: 1, flexWrap: 'wrap', gap: 5 },
});
