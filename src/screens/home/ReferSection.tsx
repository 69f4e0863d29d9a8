import { Image, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { homeImages } from '@/components/images/home';
import { PageContainer } from '@/components/page/PageContainer';
import { PictureBackground } from '@/components/primitives/PictureBackground';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** Asks the member to bring friends: newcomers with a large picture, others with a card. */
export function ReferSection({ isAccountUnder30DaysOld }: { isAccountUnder30DaysOld: boolean }) {
  return (
    <>
      {isAccountUnder30DaysOld ? null : <RuleDivider size="lg" />}
      <PageContainer style={styles.section}>
        <Text role="heading" style={typo.h6}>
          Spread the wealth
        </Text>
        {isAccountUnder30DaysOld ? <PreReferSection /> : <PostReferSection />}
      </PageContainer>
    </>
  );
}

function PreReferSection() {
  const { navigate } = useNavigation();
  return (
    <PictureBackground
      source={homeImages.ReferFriend}
      pictureStyle={styles.rounded}
      style={[styles.rounded, styles.picture]}
    >
      <RoundedButton
        size="button3"
        presentation="subtle"
        buttonText="Share Zelto"
        onPress={() => navigate('Invite')}
      />
    </PictureBackground>
  );
}

function PostReferSection() {
  const { navigate } = useNavigation();
  const mayRead = useSelector(({ privacy }: RootState) => privacy.contactReadPermission === 'granted');
  return (
    <View style={styles.card}>
      <Image source={homeImages.Cherries} resizeMode="contain" style={styles.cherries} />
      <View style={styles.texts}>
        <Text style={typo.title3}>Refer friends, earn $5</Text>
        <Text textColor={colors.secondaryText} style={typo.cardBody1}>
          Discover friends to invite. You get $5, they get $5.
        </Text>
        <View style={styles.button}>
          <RoundedButton
            theme="dual8"
            size="button3"
            presentation="gradient-horizontal"
            buttonText={mayRead ? 'View my contacts' : 'Share Zelto'}
            onPress={() => navigate(mayRead ? 'InviteContacts' : 'Invite')}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: size.fixed.small },
  rounded: { borderRadius: 15, overflow: 'hidden' },
  picture: { alignItems: 'center', height: 399, paddingTop: 337 },
  card: {
    minHeight: 140,
    padding: size.fixed.regular,
    borderWidth: 1,
    borderColor: colors.quarla.functional.black_400,
    borderRadius: 15,
  },
  cherries: { position: 'absolute', top: 10, right: 10, width: 91, height: 107 },
  texts: { width: 205, gap: 8 },
  button: { alignItems: 'flex-start', marginTop: 4 },
});
