/*
 * Offers the buttons for an invitation, in one of two sets chosen by hasJoined. Before joining, a
 * wide RSVP button stands next to a small round one for sharing. Afterwards a "Going" button and a
 * much wider share button take their place. It holds no state: the caller sets the flags and acts
 * on the presses.
 */
import { StyleSheet, View } from 'react-native';
import { CircleButton } from '@/components/buttons/CircleButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Icon } from '@/components/icons/Icon';
import { icons } from '@/components/icons/icons';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';

const { black_100, powder } = colors.quarla.functional;

interface JoinButtonsProps {
  /**
   * The caller has to flip this after a successful join, as a press on RSVP alone changes nothing
   * here.
   */
  hasJoined: boolean;
  /**
   * Shown on the RSVP or the "Going" button, whichever is there. Sharing never shows it.
   */
  isLoading: boolean;
  onJoin: () => void;
  /**
   * Can only be called once the member has joined. Until then onJoin sits on the main button.
   */
  onGoing: () => void;
  onShare: () => void;
}

/** Joining comes first, and once that is done bringing others along. */
export function JoinButtons({ hasJoined, isLoading, onJoin, onGoing, onShare }: JoinButtonsProps) {
  return hasJoined ? (
    <View style={[styles.row, styles.wrapping]}>
      <View style={styles.going}>
        <RoundedButton
          isFullWidth
          size="button1"
          presentation="accent-border"
          buttonText="Going"
          rightElement={<Icon type="Zelto" name="Check" size={16} color={powder} />}
          loading={isLoading}
          onPress={onGoing}
        />
      </View>
      <View style={styles.sharing}>
        <RoundedButton
          isFullWidth
          size="button1"
          presentation="accent"
          buttonText="Share party"
          leftElement={<icons.PaperPlaneFill width="100%" height="100%" color={black_100} />}
          onPress={onShare}
        />
      </View>
    </View>
  ) : (
    <View style={styles.row}>
      <View style={styles.grow}>
        <RoundedButton
          isFullWidth
          size="button1"
          presentation="gradient-horizontal"
          theme="multi12"
          buttonText="RSVP"
          loading={isLoading}
          onPress={onJoin}
        />
      </View>
      <CircleButton size="xl" backgroundColor={powder} accessibilityLabel="Share party" onPress={onShare}>
        <icons.PaperPlaneFill width={20} height={20} color={black_100} />
      </CircleButton>
    </View>
  );
}

/**
 * With both on one line, sharing takes 1000 of 1001 parts of the spare width, so "Going" stays
 * about as wide as its content. Where 175 for sharing no longer fits beside it, the row wraps, and
 * since both may grow, each then fills its own line.
 */
const styles = StyleSheet.create({
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall },
  grow: { flex: 1 },
  // On a narrow phone each gets a line of its own.
  wrapping: { flexWrap: 'wrap' },
  going: { flexGrow: 1 },
  sharing: { flexGrow: 1000, minWidth: 175 },
});
