import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { icons } from '@/components/icons/icons';
import { boosts } from '@/components/images/boosts';
import { articleImages, homeImages } from '@/components/images/home';
import { parties } from '@/components/images/parties';
import { BottomModal } from '@/components/modals/BottomModal';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useModal } from '@/hooks/generic/useModal';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { HomeSection } from './HomeSection';
import { InviteCard } from './InviteCard';

interface BoostCount {
  boostCount?: number | null;
}

/** Short ways into other features. The last one has more of them. */
export function MoreSection({ boostCount }: BoostCount) {
  const { navigate } = useNavigation();
  const [isOpen, open, close] = useModal();
  return (
    <HomeSection title="More cool things on Zelto">
      <View style={styles.row}>
        <MoreSectionCard
          title="Join parties"
          image={parties.Cake}
          onPress={() => navigate('TabParty', { screen: 'PartyLanding' })}
        />
        <MoreSectionCard
          title="Get bonuses"
          image={homeImages.EarnRewards}
          onPress={() => navigate('TabMaximize')}
        />
        <MoreSectionCard title="My cards" image={homeImages.Cards} onPress={() => navigate('MyCards')} />
        <MoreSectionCard title="More" onPress={open} />
      </View>
      <MoreSectionModal visible={isOpen} closeModal={close} boostCount={boostCount} />
    </HomeSection>
  );
}

interface MoreSectionCardProps extends BoostCount {
  title: string;
  /** Three dots while there is none. */
  image?: ImageSourcePropType;
  onPress: () => void;
}

/** A tile, with the number of boosts on it when it is given any. */
function MoreSectionCard({ title, image, boostCount, onPress }: MoreSectionCardProps) {
  return (
    <Touchable
      onPress={onPress}
      accessibilityLabel={boostCount ? `${title}, ${boostCount}` : title}
      style={styles.tile}
    >
      <View style={styles.box}>
        {image ? (
          <Image source={image} resizeMode="contain" style={styles.picture} />
        ) : (
          <icons.actions.MoreHorizontal width={30} height={30} />
        )}
        {boostCount ? (
          <View style={styles.badge}>
            <Text style={typo.caption4}>{boostCount}</Text>
          </View>
        ) : null}
      </View>
      <Text center numberOfLines={2} style={typo.cardBody4}>
        {title}
      </Text>
    </Touchable>
  );
}

interface MoreSectionModalProps extends BoostCount {
  visible: boolean;
  closeModal: () => void;
}

function MoreSectionModal({ visible, closeModal, boostCount }: MoreSectionModalProps) {
  const { navigate } = useNavigation();
  /** Whoever comes back finds it closed. */
  const leaveBy = (open: () => void) => () => {
    closeModal();
    open();
  };
  return (
    <BottomModal aria-label="More" visible={visible} onBackgroundPress={closeModal}>
      <View style={styles.sheet}>
        <View style={styles.grip} />
        <InviteCard
          title="Refer a friend. Get $5."
          text="Invite your friends to Zelto and you'll both earn $5."
        >
          <RoundedButton
            presentation="heavy"
            size="button3"
            buttonText="Invite friends"
            onPress={leaveBy(() => navigate('Invite'))}
          />
        </InviteCard>
        <View style={styles.row}>
          <MoreSectionCard
            title="My Boosts"
            image={boosts.Rocket}
            boostCount={boostCount}
            onPress={leaveBy(() => navigate('TabVoucher'))}
          />
          <MoreSectionCard
            title="Wallet"
            image={homeImages.Wallet}
            onPress={leaveBy(() => navigate('Wallet'))}
          />
          <MoreSectionCard
            title="Funding sources"
            image={articleImages.depositsInsured}
            onPress={leaveBy(() => navigate('AccountsAndCards'))}
          />
          <MoreSectionCard
            title="Move money"
            image={homeImages.Slingshot}
            onPress={leaveBy(() =>
              navigate('Wallet', { screen: 'Wallet', params: { openMoveMoneyModal: true } }),
            )}
          />
        </View>
        <RoundedButton
          presentation="subtle"
          size="button3"
          buttonText="Done"
          onPress={closeModal}
          style={styles.done}
        />
      </View>
    </BottomModal>
  );
}

const { black_400, black_500, yellow } = colors.quarla.functional;

const styles = StyleSheet.create({
  row: { ...layout.row.init, justifyContent: 'space-between', alignSelf: 'stretch', gap: 7 },
  // Four of them are wider than a small phone.
  tile: { alignItems: 'center', flexShrink: 1, width: 78, gap: 6 },
  box: {
    ...layout.center,
    width: '100%',
    maxWidth: 75,
    height: 65,
    borderRadius: 15,
    backgroundColor: black_500,
  },
  picture: { width: 45, height: 45 },
  badge: {
    ...layout.center,
    position: 'absolute',
    top: -6,
    right: -6,
    minWidth: 18,
    height: 18,
    borderRadius: 9,
    backgroundColor: yellow,
  },
  sheet: { alignItems: 'center', gap: size.fixed.regular },
  grip: { width: 72, height: 5, borderRadius: 3, backgroundColor: black_400 },
  done: { width: 93 },
});
