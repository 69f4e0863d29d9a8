/*
 * Draws the invitation banner that heads a list with people in it.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Banner } from '@/components/cards/Banner';
import { legacyImages } from '@/components/legacyImages';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { networkScreenConstants } from './networkScreenConstants';

/** The way to more people, above those who are there. */
export function NetworkTopBanner() {
  const { navigate } = useNavigation();
  // The banner itself gets no onPress, unlike those in NetworkEmpty, so the button alone leads to
  // Invite.
  return (
    <Banner
      isRounded
      height={170}
      image={legacyImages.networkTopBanner}
      title="Invite & get up to 25% back"
      subTitle="at select popular stores."
      titleStyle={styles.text}
      subTitleStyle={[styles.text, typo.subtitle3]}
      containerStyle={styles.texts}
      action={
        <Button
          title="Invite now"
          theme="white"
          size="small"
          widthAuto
          onPress={() => navigate('Invite')}
          containerStyle={styles.button}
        />
      }
      style={styles.banner}
    />
  );
}

/**
 * The side margin equals the side padding of the filter bar, which keeps their edges in line.
 * Centring needs both styles: texts centres the blocks, text the lines within a block that wraps.
 */
const styles = StyleSheet.create({
  banner: {
    marginHorizontal: networkScreenConstants.contentHorizontalPadding,
    marginTop: size.fixed.extraSmall,
  },
  texts: { alignItems: 'center' },
  text: { textAlign: 'center' },
  button: { marginTop: size.fixed.small },
});
