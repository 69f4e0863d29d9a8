/*
 * Heads the boosts page with a picture, the number of boosts and a button that plays the
 * explaining clips. The picture reaches up behind the status bar, and only its content is moved
 * down by the inset. Whether the clips are open is the one piece of state kept here.
 */
import { StyleSheet, View } from 'react-native';
import { CircleButton } from '@/components/buttons/CircleButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { icons } from '@/components/icons/icons';
import { InfoVideos } from '@/components/media/InfoVideos';
import { BoostCount } from '@/components/merchants/BoostCount';
import { useInsets } from '@/components/modals/insets';
import { PictureBackground } from '@/components/primitives/PictureBackground';
import { Text } from '@/components/primitives/Text';
import { useModal } from '@/hooks/generic/useModal';
import { NavigationService } from '@/navigation/NavigationService';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { videos } from './boostStories';

/** How many boosts the member has, and the stories that tell what they are. */
export function VouchersVoucherBanner() {
  // Added to the banner's own padding at the top, where paddingTop wins over the general padding.
  // An inset of 47 gives 57. The height of 375 includes padding, so a larger inset leaves less
  // room between buttons and texts but doesn't make the banner taller.
  const { top } = useInsets();
  // The player is mounted only while this is true, so each viewing begins with a new InfoVideos
  // and none of its state outlasts the closing.
  const [isWatching, watch, stopWatching] = useModal();
  return (
    <PictureBackground
      source={require('../../../assets/images/quarla/banners/boosts.jpg')}
      style={[styles.banner, { paddingTop: top + 10 }]}
    >
      <View style={styles.top}>
        <RoundedButton
          presentation="heavy"
          buttonText="Watch this"
          leftElement={<icons.actions.PlayFilled width={14} height={14} color={colors.white} />}
          onPress={watch}
        />
        <CircleButton
          hasBackground
          onPress={() => void NavigationService.navigate('TabHome', { screen: 'HomePage' })}
        />
      </View>
      <View style={styles.texts}>
        <Text accessibilityRole="header" style={typo.h5}>
          Boosts
        </Text>
        <BoostCount style={{ ...typo.title4, color: colors.black_100 }} />
      </View>
      {isWatching && <InfoVideos isOpen videos={videos} onModalClose={stopWatching} />}
    </PictureBackground>
  );
}

const styles = StyleSheet.create({
  banner: { height: 375, justifyContent: 'space-between', padding: size.fixed.regular },
  texts: { gap: 5 },
  top: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
});
