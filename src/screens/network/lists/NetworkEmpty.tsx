/*
 * Fills a network list that has no rows with a heading, two banners and a button. The first banner
 * goes to the video player with the sales video from the settings, and the button goes to the goal
 * form, so both leave through navigation. The second banner stays on the screen: it sets one local
 * flag, which shows an article until the article's own close handler clears it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ButtonChevron } from '@/components/buttons/ButtonChevron';
import { Banner } from '@/components/cards/Banner';
import { Icon } from '@/components/icons/Icon';
import { legacyImages } from '@/components/legacyImages';
import { ModalArticle } from '@/components/panels/ModalArticle';
import { Text } from '@/components/primitives/Text';
import { settings } from '@/constants/settings';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { HowToEarnVouchers } from './HowToEarnVouchers';
import { networkScreenConstants } from './networkScreenConstants';

/** What a list of the network says while nobody is in it, and how that changes. */
export function NetworkEmpty() {
  const { navigate } = useNavigation();
  // The article belongs to this component and is not a route, so nothing outside can open it, and
  // a component that mounts again starts with it closed.
  const [isArticleOpen, setIsArticleOpen] = useState(false);
  // The 0 in the heading is fixed text and no count from the store, so this may stand only where a
  // list is known to have no rows.
  return (
    <View style={styles.column}>
      <View style={styles.title}>
        <Icon type="AntDesign" name="warning" size={22} color={colors.primary.color1} />
        <Text style={typo.title2}>You have 0 invites</Text>
      </View>
      <Banner
        isRounded
        height={170}
        image={legacyImages.networkEmptyEarn}
        title="Earn with your friends."
        onPress={() => navigate('VideoPlayer', { videoUrl: settings.salesVideoUrl, vertical: false })}
        element={
          <View style={styles.play}>
            <Icon type="FontAwesome" name="play" size={16} color={colors.black_100} />
          </View>
        }
        elementContainer={styles.mark}
      />
      <Banner
        isRounded
        height={170}
        image={legacyImages.networkEmptyHow}
        superTitle="PRO TIP"
        title="How to earn Vouchers"
        subTitle="and get bonus cashback."
        onPress={() => setIsArticleOpen(true)}
        element={<ButtonChevron disabled direction="right" />}
        elementContainer={styles.mark}
      />
      <Button title="Set network goal" theme="primary1" onPress={() => navigate('SetGoalUserinputs')} />
      <ModalArticle
        visible={isArticleOpen}
        close={() => setIsArticleOpen(false)}
        image={legacyImages.vouchers}
        title="How to earn Vouchers"
      >
        <HowToEarnVouchers />
      </ModalArticle>
    </View>
  );
}

/**
 * The disc is round because its radius of 22 is half its side of 44. The 3 of left padding moves
 * the triangle a little to the right, since its weight lies on the left and it would look off
 * centre in the exact middle.
 */
const styles = StyleSheet.create({
  column: {
    gap: size.fixed.regular,
    paddingHorizontal: networkScreenConstants.contentHorizontalPadding,
    paddingVertical: size.fixed.regular,
  },
  title: { ...layout.row.init, ...layout.center, gap: size.fixed.extraSmall },
  mark: { position: 'absolute', right: size.fixed.regular, bottom: size.fixed.regular },
  play: {
    ...layout.center,
    width: 44,
    height: 44,
    borderRadius: 22,
    paddingLeft: 3,
    backgroundColor: colors.white,
  },
});
