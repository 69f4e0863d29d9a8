/*
 * Shows that a challenge is locked and which other one opens it. The other challenge's id is
 * turned into a key of the stored list, and that key alone decides whether the card can be
 * pressed. The name is always shown, even when there is no page to go to.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CircleButton } from '@/components/buttons/CircleButton';
import { Icon } from '@/components/icons/Icon';
import { Label } from '@/components/labels/Label';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { pushRoute } from '@/hooks/app/pushRoute';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const { black_150, black_200, black_400, white } = colors.quarla.functional;

export interface LockedChallengeInfoCardProps {
  preRequisiteChallengeDisplayName: string;
  /**
   * Null, `false` and a missing id all mean the same: the card only informs.
   */
  preRequisiteChallengeId?: string | null | false;
}

/** Names the challenge that has to be finished first, and opens it. */
export function LockedChallengeInfoCard({
  preRequisiteChallengeDisplayName,
  preRequisiteChallengeId,
}: LockedChallengeInfoCardProps) {
  const navigation = useNavigation();
  // The member's own run of it; one that is locked itself stands under the challenge's id; any other has no page.
  const userChallengeId = useSelector(({ challenges: { list, ucToCIdMap } }: RootState) => {
    if (!preRequisiteChallengeId) return undefined;
    // If the map leads from "c7" to "uc3", the key is "uc3"; without an entry "c7" itself is
    // tried.
    const id = ucToCIdMap[preRequisiteChallengeId] ?? preRequisiteChallengeId;
    // Gives the key only if the list has a record under it, as the page could show nothing
    // otherwise. Being a text and not a new object, it causes no extra renders.
    return list[id] && id;
  });
  // The press and the arrow depend on the same key, so a card that leads nowhere doesn't look as
  // if it did.
  return (
    <Touchable
      keepsTouches
      style={styles.card}
      onPress={
        userChallengeId ? () => pushRoute(navigation, 'ChallengeDetailPage', { userChallengeId }) : undefined
      }
    >
      <View style={styles.top}>
        <Label
          text="LOCKED"
          size="label3"
          presentation="dynamic"
          backgroundColor={black_150}
          textStyle={styles.locked}
          leftIcon={<Icon type="Zelto" name="Lock" size={12} color={white} />}
        />
        {userChallengeId && (
          <CircleButton size="sm" backgroundColor={white}>
            <Icon type="Zelto" name="ChevronSharpRight" size={12} />
          </CircleButton>
        )}
      </View>
      <Text style={typo.title4}>{`Complete ${preRequisiteChallengeDisplayName}`}</Text>
      <Text style={typo.title4}>to unlock this challenge</Text>
      <Text style={styles.footer}>
        Qualifying actions won’t count toward progress until challenge is unlocked.
      </Text>
    </Touchable>
  );
}

/**
 * The upper row pushes its two parts to the edges; without the arrow, the label stays at the left.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: size.fixed.regular,
    padding: size.fixed.regular,
    borderRadius: 20,
    backgroundColor: black_400,
  },
  top: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: size.fixed.extraSmall },
  locked: { color: white },
  footer: { ...typo.cardBody4, marginTop: size.fixed.extraSmall, color: black_200 },
});
