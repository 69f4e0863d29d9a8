/*
 * Builds the column of three actions at the right of a party page: the member count, sharing and
 * details. The count opens the attendees page by itself, while sharing and details are handed to
 * the caller through callbacks, so this column holds no state about what is open. The first two
 * actions share the Entry helper, which stacks an icon over a short text, and the third is a plain
 * button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { icons } from '@/components/icons/icons';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useConnectionIds } from '@/hooks/parties/partyMembers';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const { white, pure_black_half_transparent } = colors.quarla.functional;

/** Who is coming, bringing others along, and all about the party. */
export function PartySide({
  party,
  openShare,
  openDetails,
}: {
  party: PurchasePartyRecord;
  openShare: () => void;
  openDetails: () => void;
}) {
  const navigation = useNavigation();
  // Spread into a plain array, because the ids travel to the attendees page as a route parameter.
  const connections = [...useConnectionIds()];
  // A party without a total counts as 0, so the entry shows "0" and is announced as "0 members".
  const members = party.partyTotalParticipants ?? 0;
  return (
    <View style={styles.column}>
      <Entry
        label={`${members} members`}
        text={String(members)}
        onPress={() => navigation.navigate('PartyAttendeesPage', { party, connections })}
      >
        <icons.CoinPerson width={30} height={30} color={white} />
      </Entry>
      {/* Nobody is invited while the party is paused. */}
      <Entry label="Share" text="Share" isOff={party.is_paused} onPress={openShare}>
        <icons.PaperPlane width={26} height={26} color={white} />
      </Entry>
      <RoundedButton
        size="button4"
        presentation="dynamic"
        backgroundColor={pure_black_half_transparent}
        textColor={white}
        buttonText="Details"
        leftElement={<icons.navigation.Info width="100%" height="100%" color={white} />}
        onPress={openDetails}
      />
    </View>
  );
}

/**
 * The visible text may be shorter than the spoken label: with 12 members it shows "12" and a
 * screen reader gets "12 members". When isOff is set the entry takes no presses and fades to half
 * opacity. Left out, it is false, so the member count stays pressable on a paused party.
 */
function Entry({
  label,
  text,
  isOff = false,
  onPress,
  children,
}: {
  label: string;
  text: string;
  isOff?: boolean;
  onPress: () => void;
  children: ReactNode;
}) {
  return (
    <Touchable
      accessibilityLabel={label}
      disabled={isOff}
      onPress={onPress}
      style={[styles.entry, isOff && styles.off]}
    >
      {children}
      <Text center style={typo.label4}>
        {text}
      </Text>
    </Touchable>
  );
}

/**
 * The minimum of 44 each way keeps the touch area larger than the icons, which are 26 to 30 wide.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: size.fixed.small },
  entry: { ...layout.center, gap: 4, minWidth: 44, minHeight: 44 },
  off: { opacity: 0.5 },
});
