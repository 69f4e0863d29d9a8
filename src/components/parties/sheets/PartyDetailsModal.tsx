/*
 * Sums up a party on one panel: its name and start, what it earns, what can be spent, and a way to
 * the checklist. The checklist can be reached in two ways: the box asks the page for another
 * sheet, while the round button on it swaps the contents of this one. That swap is the only state
 * kept here. The foot stays below either view, and the small parts draw straight from the party
 * record.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { spendLimitText } from '@/hooks/parties/liveParty';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatDate } from '@/utils/dates';
import { formatCurrency } from '@/utils/money';
import { ButtonSize, CircleButton } from '../../buttons/CircleButton';
import { BorderGradient } from '../../gradients/BorderGradient';
import { icons } from '../../icons/icons';
import { illustrations } from '../../images/illustrations';
import { Image } from '../../primitives/Image';
import { Text } from '../../primitives/Text';
import { Touchable } from '../../primitives/Touchable';
import { CheckedLogo } from '../CheckedLogo';
import { PartyPanel } from '../PartyPanel';
import type { PartyModalName } from '../partyModalName';
import { PrePartyChecklist } from './PrePartyChecklist';
import { type PartySheetProps, SheetFoot, useFullDetails } from './SheetFoot';

export interface PartyDetailsModalProps extends PartySheetProps {
  /**
   * Required here, though a page may have none: PartyModal wraps its optional handler in a
   * function, so a press without one does nothing.
   */
  handleSelectedModal: (name: PartyModalName) => void;
}

/** A party at a glance. */
export function PartyDetailsModal({ partyData, closeModal, handleSelectedModal }: PartyDetailsModalProps) {
  // Nothing here sets it back to false. It is lost when this component unmounts, as when
  // PartyModal shows another sheet, and the summary comes first again.
  const [isPreparing, setIsPreparing] = useState(false);
  return (
    <PartyPanel>
      {isPreparing ? (
        <>
          <Text center accessibilityRole="header" style={typo.h6}>
            Prepare to party
          </Text>
          <PrePartyChecklist partyData={partyData} handleSelectedModal={handleSelectedModal} />
        </>
      ) : (
        <>
          <Head {...partyData} />
          <Rates partyData={partyData} closeModal={closeModal} />
          <View style={styles.row}>
            <Spend {...partyData} />
            <View style={styles.half}>
              <Touchable onPress={() => handleSelectedModal('partyChecklist')} style={styles.box}>
                <Text style={typo.cardTitle1}>Pre-party checklist</Text>
                <Text textColor={black_300} style={typo.cardBody3}>
                  Get ready
                </Text>
              </Touchable>
              {/* Over the box, not in it: a press on it means something else. */}
              <CircleButton
                size={ButtonSize.md}
                backgroundColor={black_150}
                accessibilityLabel="Show the checklist here"
                onPress={() => setIsPreparing(true)}
                style={styles.corner}
              >
                <icons.ChevronRight width="100%" height="100%" color={white} />
              </CircleButton>
            </View>
          </View>
        </>
      )}
      <SheetFoot partyData={partyData} closeModal={closeModal} />
    </PartyPanel>
  );
}

/**
 * Head and Spend get the record spread out, so its fields arrive as their props.
 */
type PartyData = PartySheetProps['partyData'];

/**
 * Date and time are formatted apart, to put the "@" between them: "Saturday, January 02 @ 7:30
 * PM". A party without a start date has no such line.
 */
const Head = ({ logo_url, name, start_date }: PartyData) => (
  <View style={styles.head}>
    <CheckedLogo uri={logo_url.uri} />
    <Text center accessibilityRole="header" style={typo.h6}>
      {name}
    </Text>
    {!!start_date && (
      <Text center textColor={black_300} style={typo.cardBody1}>
        {`${formatDate(start_date, 'dddd, MMMM DD')} @ ${formatDate(start_date, 'h:mm A')}`}
      </Text>
    )}
  </View>
);

/** What a purchase earns at once, and what it may earn in the end. */
function Rates(props: PartySheetProps) {
  // One handler serves both boxes. The hook needs the party and the closing function, hence the
  // whole props.
  const seeDetails = useFullDetails(props);
  const { instant_rate, tiers, people_still_needed_to_shop: people } = props.partyData;
  // Without tiers there is no second box, and the first one grows to the full width of the row.
  return (
    <View style={styles.row}>
      <Touchable onPress={seeDetails} style={styles.half}>
        <View style={styles.box}>
          <Rate percent={instant_rate} what="cashback*" when="when the party starts" />
        </View>
      </Touchable>
      {tiers[0] ? (
        <Touchable onPress={seeDetails} style={styles.half}>
          <BorderGradient theme="multi12" direction="vertical" style={styles.frame}>
            <View style={[styles.box, styles.framed]}>
              <Rate
                percent={tiers[0].rewardRatePercent}
                what="cashback"
                when={`when ${people}+ people buy`}
              />
            </View>
          </BorderGradient>
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * Without a percentage the headline itself says "Cashback", so the line below drops that word and
 * tells only when. A rate of 5 gives "5%" over "cashback*" and "when the party starts"; null gives
 * "Cashback" over "when the party starts". A 0 is shown as "0%".
 */
const Rate = ({ percent, what, when }: { percent?: number | null; what: string; when: string }) => (
  <>
    <View style={styles.rate}>
      <Text style={typo.h5}>{percent == null ? 'Cashback' : `${percent}%`}</Text>
      <icons.Info width={16} height={16} color={black_300} />
    </View>
    <Text textColor={black_300} style={typo.cardBody3}>
      {percent == null ? when : `${what}\n${when}`}
    </Text>
  </>
);

/**
 * The first denomination is shown as the minimum, which relies on the list starting with the
 * lowest. Taking denominations out leaves the other fields for spendLimitText, which works out the
 * cap from them.
 */
const Spend = ({ denominations, ...party }: PartyData) => (
  <View style={styles.half}>
    <View style={styles.box}>
      <Image aria-hidden source={illustrations.Coin} resizeMode="contain" style={styles.coin} />
      <Text style={typo.cardTitle1}>{formatCurrency(denominations?.[0])}</Text>
      <Text textColor={black_300} style={typo.cardBody3}>
        Minimum spend
      </Text>
      <Text style={typo.cardTitle1}>{spendLimitText(party)}</Text>
      <Text textColor={black_300} style={typo.cardBody3}>
        Capped spend
      </Text>
    </View>
  </View>
);

const { black_100, black_120, black_150, black_300, white } = colors.quarla.functional;
/**
 * Padding of the boxes and distance of the round button from the corner, so the button lines up
 * with the inner edge of the box beneath it.
 */
const INSET = size.fixed.small;
/**
 * Shared by the gradient frame and the box inside it. They should change together, or their
 * corners no longer follow each other.
 */
const RADIUS = 15;

/**
 * Halves share a row evenly, and the boxes grow to the height of the taller one. The coin and the
 * round button are placed absolutely: they take no room and do not move the texts.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: size.fixed.extraSmall },
  row: { ...layout.row.init, gap: size.fixed.extraSmall },
  // Without a padding of its own, which would make it the wider half.
  half: { flex: 1 },
  box: { flexGrow: 1, gap: 4, padding: INSET, borderRadius: RADIUS, backgroundColor: black_120 },
  frame: { flexGrow: 1, borderRadius: RADIUS },
  framed: { width: '100%', backgroundColor: black_100 },
  rate: { ...layout.row.init, ...layout.row.vCenter, gap: 5 },
  coin: { position: 'absolute', top: 10, right: 10, width: 26, height: 26 },
  corner: { position: 'absolute', right: INSET, bottom: INSET },
});
