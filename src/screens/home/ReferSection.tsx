import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { homeImages } from '@/components/images/home';
import { PictureBackground } from '@/components/primitives/PictureBackground';
import { useNavigation } from '@/hooks/app/navigationHooks';
import type { RootState } from '@/store/store';
import { HomeSection } from './HomeSection';
import { InviteCard } from './InviteCard';

/** Asks the member to bring friends: newcomers with a large picture, others with a card. */
export function ReferSection({ isAccountUnder30DaysOld }: { isAccountUnder30DaysOld: boolean }) {
  return (
    <>
      {isAccountUnder30DaysOld ? null : <RuleDivider size="lg" />}
      <HomeSection title="Spread the wealth">
        {isAccountUnder30DaysOld ? <PreReferSection /> : <PostReferSection />}
      </HomeSection>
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
    <InviteCard title="Refer friends, earn $5" text="Discover friends to invite. You get $5, they get $5.">
      <RoundedButton
        theme="dual8"
        size="button3"
        presentation="gradient-horizontal"
        buttonText={mayRead ? 'View my contacts' : 'Share Zelto'}
        onPress={() => navigate(mayRead ? 'InviteContacts' : 'Invite')}
        style={styles.button}
      />
    </InviteCard>
  );
}

const styles = StyleSheet.create({
  rounded: { borderRadius: 15, overflow: 'hidden' },
  picture: { alignItems: 'center', height: 399, paddingTop: 337 },
  button: { width: 155 },
});
