import { StyleSheet, View } from 'react-native';
import { logError } from '@/api/logger';
import { Icon } from '@/components/icons/Icon';
import { type LabelStatus, StatusLabel } from '@/components/labels/StatusLabel';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { CountDownTimer } from '@/components/widgets/CountDownTimer';
import { PartyStage } from '@/constants/appEnums';
import { useByClock } from '@/hooks/app/useByClock';
import { getPartyTimerConfig } from '@/hooks/parties/partyStatus';
import { partyStageOf } from '@/hooks/parties/usePartyStage';
import { calendar } from '@/platform/calendar';
import { system } from '@/platform/system';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatDate, timeAgo, utcStamp } from '@/utils/dates';

type State = 'full' | 'ended' | 'paused' | 'upcoming' | 'live';

const stageStates = {
  [PartyStage.UPCOMING]: 'upcoming',
  [PartyStage.LIVE]: 'live',
  [PartyStage.ENDED]: 'ended',
} as const satisfies Record<PartyStage, State>;

/** A full party tells so only before it starts: from then on those who are in can buy. */
export function stateOf(party: PurchasePartyRecord): State {
  const { is_paused, rsvp_max, users } = party;
  const stage = partyStageOf(party);
  const isFull = rsvp_max != null && users.length >= rsvp_max;
  if (isFull && stage === PartyStage.UPCOMING) return 'full';
  if (is_paused && stage !== PartyStage.ENDED) return 'paused';
  return stageStates[stage];
}

const labels: Record<State, [text: string, theme: LabelStatus]> = {
  full: ['Party Full', 'grayDark'],
  ended: ['ENDED', 'grayDark'],
  paused: ['PAUSED', 'lightBlue'],
  upcoming: ['UPCOMING', 'primary4'],
  live: ['LIVE', 'green'],
};

const GAP = '  ';

function datesOf({ start_date, end_date }: PurchasePartyRecord): string {
  if (!start_date || !end_date) return '';
  const [from, to] = [start_date, end_date].map((date) => formatDate(date, 'dddd, MMMM DD, YYYY'));
  const times = [start_date, end_date].map((date) => formatDate(date, 'h:mm A'));
  const start = [from, '•', times[0], '-'];
  return [...start, ...(from === to ? [] : [to, '•']), times[1]].join(GAP);
}

/** A party's name, its state, its dates and what it is about. */
export function PartyInfo({ party }: { party: PurchasePartyRecord }) {
  const state = useByClock(() => stateOf(party));
  const [text, theme] = labels[state];
  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <Text accessibilityRole="header" style={styles.name}>
          {party.name}
        </Text>
        <StatusLabel isLessRounded size="extraSmall" theme={theme} value={text} textStyle={styles.white} />
      </View>
      <Text style={typo.cardBody2}>{datesOf(party)}</Text>
      <Time party={party} state={state} />
      {(state === 'full' || state === 'upcoming') && <AddToCalendar party={party} />}
      {(state === 'paused' || state === 'upcoming' || state === 'live') && !!party.party_description && (
        <Text style={[typo.cardBody1, styles.quiet]}>{party.party_description}</Text>
      )}
    </View>
  );
}

function Time({ party: { start_date, end_date }, state }: { party: PurchasePartyRecord; state: State }) {
  const end = useByClock(() => end_date && timeAgo(end_date));
  if (state === 'paused') {
    return (
      <View style={styles.line}>
        <Icon type="Feather" name="pause-circle" size={15} color={colors.red_100} />
        <Text style={[typo.cardTitle1, { color: colors.red_100 }]}>Paused</Text>
      </View>
    );
  }
  if (state === 'ended') {
    return (
      <View style={styles.line}>
        <Icon type="Feather" name="clock" size={15} color={colors.black_300} />
        <Text style={[typo.cardTitle1, styles.quiet]}>{end}</Text>
      </View>
    );
  }
  const isLive = state === 'live';
  const color = isLive ? colors.green_150 : colors.purple_100;
  return (
    <View style={styles.line}>
      <Icon type="Feather" name="clock" size={15} color={color} />
      <CountDownTimer
        usePageContainer={false}
        targetDate={isLive ? end_date : start_date}
        textToPrepend={isLive ? undefined : 'Starts in '}
        textToAppend={isLive ? 'left' : undefined}
        displayControlFunction={getPartyTimerConfig}
        textColor={color}
        textStyle={typo.cardTitle1}
      />
    </View>
  );
}

function AddToCalendar({ party }: { party: PurchasePartyRecord }) {
  const { name, start_date, end_date, party_description } = party;

  async function addEventToCalendar(): Promise<void> {
    if (!start_date || !end_date) return;
    try {
      const event = { title: name, startDate: utcStamp(start_date), endDate: utcStamp(end_date) };
      const { action } = await calendar.addEvent({ ...event, notes: party_description });
      if (action !== 'CANCELED') system.dialog(`${name} has been added to your calendar`, undefined);
    } catch (error) {
      logError(error, { fileName: 'PartyInfo', functionName: 'addEventToCalendar' });
      system.dialog(`Error -> ${error instanceof Error ? error.message : error}`, undefined);
    }
  }

  return (
    <Touchable role="button" onPress={addEventToCalendar} style={styles.line}>
      <Icon type="Feather" name="calendar" size={15} color={colors.black_300} />
      <Text style={typo.cardTitle1}>Add to Calendar</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  section: { gap: size.fixed.extraSmall, padding: size.fixed.regular },
  title: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall },
  name: { ...typo.h6, flex: 1 },
  white: { color: colors.white },
  line: { ...layout.row.init, ...layout.row.vCenter, gap: 6 },
  quiet: { color: colors.secondaryText },
});
