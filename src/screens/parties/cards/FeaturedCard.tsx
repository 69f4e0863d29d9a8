import { StyleSheet, View } from 'react-native';
import { GradientView } from '@/components/gradients/GradientView';
import { Icon } from '@/components/icons/Icon';
import { EndChipTime, LiveChip, PartyChip } from '@/components/parties/PartyChip';
import { PartyLogo } from '@/components/parties/PartyLogo';
import { PartyTimeLeft } from '@/components/parties/PartyTimeLeft';
import { earnText, startText } from '@/components/parties/partyTexts';
import { Text } from '@/components/primitives/Text';
import { usePartyConfig, usePartyStatus } from '@/hooks/parties/partyStatus';
import { useIsWatched } from '@/hooks/parties/useIsWatched';
import type { PartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatDate } from '@/utils/dates';

/** What a featured party's picture says. It has no button: the page of the carousel is pressed. */
export function FeaturedCard({ party }: { party: PartyRecord }) {
  const config = usePartyConfig(party, useIsWatched(party));
  const chip = usePartyStatus(party);
  const earn = earnText(party, config?.status === 'past', 'inProgress');
  return (
    <Ground name="dark">
      <GradientView {...shade} style={styles.shade}>
        <View style={styles.column}>
          {chip === 'UPCOMING' && <PartyChip text={startText(party)} />}
          {chip === 'UPCOMING' && config?.status === 'full' && <PartyChip isDark text={config.buttonText} />}
          {chip === 'LIVE' && <LiveChip />}
          {(chip === 'PAUSED' || chip === 'PARTY FULL') && <PartyChip isDark text={chip} />}
          {chip === 'ENDED' && (
            <PartyChip>
              <EndChipTime endDate={party.end_date} />
            </PartyChip>
          )}
          <Text numberOfLines={2} style={typo.h7}>
            {party.name}
          </Text>
          {config?.status === 'upcoming' && party.start_date ? (
            <Text style={typo.cardBody3}>
              {[formatDate(party.start_date, 'MMM D'), formatDate(party.start_date, 'LT'), earn].join(
                '  •  ',
              )}
            </Text>
          ) : (
            <View style={styles.line}>
              <Icon type="AntDesign" name="clock-circle" size={12} color={colors.white} />
              {config?.status === 'paused' ? (
                <Text style={typo.cardBody3}>{`We will be back shortly   •  ${earn} `}</Text>
              ) : (
                <PartyTimeLeft
                  endDate={party.end_date}
                  appendText={`  •  ${earn}`}
                  textStyle={typo.cardBody3}
                />
              )}
            </View>
          )}
        </View>
        <PartyLogo uri={party.logo_url.uri} isGoalMet={party.has_party_goal_been_met} />
      </GradientView>
    </Ground>
  );
}

const shade = {
  colors: ['rgba(23, 1, 0, 0.5)', 'rgba(23, 1, 0, 0.5)', 'rgba(23, 1, 0, 1)'],
  locations: [0, 0.5208, 1],
  start: { x: 0, y: 0 },
  end: { x: 0, y: 1 },
};

const styles = StyleSheet.create({
  shade: {
    ...StyleSheet.absoluteFill,
    ...layout.row.init,
    alignItems: 'flex-end',
    gap: size.fixed.extraSmall,
    padding: size.fixed.small,
  },
  column: { flex: 1, alignItems: 'flex-start', gap: 6 },
  line: { ...layout.row.init, ...layout.row.vCenter, gap: 5 },
});
