/*
 * Stacks a party card from back to front: picture, shade, chips and texts in one pressable face,
 * then the button on top. `cta` and `status` together decide whether the card is closed, which
 * chips it has and whether there is a button. The card keeps no state, so loading, presses and
 * progress all come from the caller. The text block and the button are laid out apart and share
 * only the constants near the end, which must stay in step.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PartyDisplayStatus } from '@/hooks/parties/partyStatus';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { RoundedButton, type RoundedButtonProps } from '../buttons/RoundedButton';
import { GradientView } from '../gradients/GradientView';
import { Icon } from '../icons/Icon';
import { Image } from '../primitives/Image';
import { Text } from '../primitives/Text';
import { Touchable } from '../primitives/Touchable';
import { chipText, LiveChip, PartyChip } from './PartyChip';
import { PartyLogo } from './PartyLogo';

const { black_100, black_300, powder, white } = colors.quarla.functional;

export interface PartyCardProps {
  title?: string;
  subtitle?: string;
  /** The button's text. Without one there is no button. */
  cta?: string;
  /**
   * Without a picture the card's own dark background shows.
   */
  backgroundImg?: string;
  /** In place of the picture. */
  CustomImageBackground?: ReactNode;
  avatar?: { uri?: string };
  status?: PartyDisplayStatus;
  /**
   * Shown only while the status is "UPCOMING".
   */
  date?: string;
  /** Follows "ENDED". */
  endDate?: ReactNode;
  /**
   * Not used for "Going", which has a fixed look with a tick.
   */
  presentation?: RoundedButtonProps['presentation'];
  onPress?: () => void;
  /**
   * Reaches the button only; the face of the card stays pressable.
   */
  isLoading?: boolean;
  /** What a press anywhere but on the button does. */
  clickableCard?: () => void;
  /** Another size, other margins. */
  style?: StyleProp<ViewStyle>;
  hasPartyGoalBeenMet?: boolean;
  /**
   * Takes the ring off the shop's logo.
   */
  partyHasNotStarted?: boolean;
}

/** A party as a picture with its state, its shop and what can be done. It draws what it is given. */
export function PartyCard({
  title,
  subtitle,
  cta,
  backgroundImg,
  CustomImageBackground,
  avatar,
  status,
  date,
  endDate,
  presentation = 'dynamic',
  onPress,
  isLoading = false,
  clickableCard,
  style,
  hasPartyGoalBeenMet,
  partyHasNotStarted,
}: PartyCardProps) {
  // A closed card loses its button and is darkened evenly, not just towards the bottom. With `cta`
  // "Join" and status "PAUSED" there is no button, although a text for it was given.
  const isClosed = cta === 'PARTY FULL' || status === 'PAUSED';
  const hasButton = !!cta && !isClosed;
  // Several cards stand below one another, and their buttons say the same.
  const buttonName = title ? `${cta}, ${title}` : cta;
  // The button follows the face, so it lies above it and takes its own presses. The face can't
  // make room for it by layout, which is why the foot gets a margin whenever there is a button.
  return (
    <Ground name="dark">
      <View style={[styles.card, style]}>
        {/* The button lies over the card, not in it: a screen reader finds both. */}
        <Touchable onPress={clickableCard} style={[StyleSheet.absoluteFill, styles.face]}>
          {CustomImageBackground ? (
            <View style={StyleSheet.absoluteFill}>{CustomImageBackground}</View>
          ) : (
            <PartyPicture url={backgroundImg} />
          )}
          {isClosed ? (
            <View style={[StyleSheet.absoluteFill, styles.closed]} />
          ) : (
            <GradientView {...shade} style={styles.shade} />
          )}
          <View style={styles.chips}>
            <Chips status={status} cta={cta} date={date} endDate={endDate} />
          </View>
          <View style={[styles.foot, hasButton && styles.aboveButton]}>
            <PartyLogo uri={avatar?.uri} isGoalMet={hasPartyGoalBeenMet} hasRing={!partyHasNotStarted} />
            <View style={styles.texts}>
              <Text numberOfLines={2} textColor={white} style={typo.h8}>
                {title}
              </Text>
              <Text textColor={white} style={typo.cardBody3}>
                {subtitle}
              </Text>
            </View>
          </View>
        </Touchable>
        {hasButton && (
          <View style={styles.button}>
            {cta === 'Going' ? (
              <RoundedButton
                isFullWidth
                size="button2"
                presentation="accent-border"
                buttonText={cta}
                aria-label={buttonName}
                rightElement={<Icon type="Zelto" name="Check" size={14} color={powder} />}
                loading={isLoading}
                onPress={onPress}
              />
            ) : (
              <RoundedButton
                isFullWidth
                size="button2"
                presentation={presentation}
                backgroundColor={powder}
                textColor={black_100}
                buttonText={cta}
                aria-label={buttonName}
                loading={isLoading}
                onPress={onPress}
              />
            )}
          </View>
        )}
      </View>
    </Ground>
  );
}

/** Fills what it lies in. */
export function PartyPicture({ url }: { url?: string }) {
  if (!url) return null;
  // Hidden from screen readers, because the title beside it already names the party.
  return <Image aria-hidden source={{ uri: url }} resizeMode="cover" style={layout.cover} />;
}

/**
 * Turns the status into chips at the top of the card. `cta` matters only for an upcoming party,
 * which can show its date and "PARTY FULL" side by side.
 */
function Chips({ status, cta, date, endDate }: Pick<PartyCardProps, 'status' | 'cta' | 'date' | 'endDate'>) {
  switch (status) {
    case 'UPCOMING':
      return (
        <>
          <PartyChip text={date} />
          {cta === 'PARTY FULL' && <PartyChip isDark text={cta} />}
        </>
      );
    case 'LIVE':
      return <LiveChip />;
    // Both statuses are shown word for word, so their spelling is also what the user reads.
    case 'PAUSED':
    case 'PARTY FULL':
      return <PartyChip isDark text={status} />;
    // The non-breaking space keeps a gap between the word and `endDate`, which may be any node.
    case 'ENDED':
      return (
        <PartyChip>
          <Text style={[chipText, { color: black_100 }]}>{'ENDED\u00a0'}</Text>
          {endDate}
        </PartyChip>
      );
    // Without a status the row of chips stays empty.
    default:
      return null;
  }
}

/**
 * Runs from top to bottom and ends in the same tint that covers a closed card. It starts from that
 * colour at zero opacity, so only the strength changes on the way.
 */
const shade = {
  colors: ['rgba(23, 1, 0, 0)', 'rgba(23, 1, 0, 0.65)'],
  locations: [0, 1],
  start: { x: 0, y: 0 },
  end: { x: 0, y: 1 },
};
/**
 * Only reserves room under the texts and does not size the button, so a button of another height
 * needs a change here too.
 */
const BUTTON_HEIGHT = 36;
/**
 * Serves as padding of the face and as distance of the button from the card's edges, so texts and
 * button line up.
 */
const INSET = size.fixed.small;

/**
 * The default size; a `style` given to the card comes later and can override it.
 */
export const partyCardSize = { width: 275, height: 330, borderRadius: 15 };

/**
 * `space-between` holds the chips at the top and the foot at the bottom. The shade covers the
 * lower 150 of 330, behind the texts. `aboveButton` adds to the face's padding, so the texts end
 * `size.fixed.extraSmall` above a button 36 high.
 */
const styles = StyleSheet.create({
  card: { ...partyCardSize, overflow: 'hidden', backgroundColor: black_300 },
  face: { justifyContent: 'space-between', padding: INSET },
  closed: { backgroundColor: 'rgba(23, 1, 0, 0.65)' },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 150 },
  chips: { ...layout.row.init, flexWrap: 'wrap', gap: 5 },
  foot: { ...layout.row.init, ...layout.row.vCenter, gap: 8 },
  aboveButton: { marginBottom: BUTTON_HEIGHT + size.fixed.extraSmall },
  texts: { flexShrink: 1, width: '80%', gap: 2 },
  button: { position: 'absolute', left: INSET, right: INSET, bottom: INSET },
});
