import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { PictureNotKnown } from '@/components/notKnown/NotKnown';
import { PageContainer } from '@/components/page/PageContainer';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useSetUpRoom } from '@/hooks/challenges/accountSetup';
import { themeOf } from '@/hooks/challenges/mapChallengeDetails';
import type { ChallengeMilestone } from '@/store/records/challenges';
import type { RootState } from '@/store/store';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import type { ThemeChoice } from '@/theme/themes';
import { typo } from '@/theme/typo';

/** Nothing to do yet is nothing done. */
function percentDone(milestones: ChallengeMilestone[]): number {
  const done = milestones.filter(({ status }) => status === 'COMPLETED').length;
  return Math.round((100 * done) / Math.max(1, milestones.length));
}

/** Reminds the member of the account set-up for as long as it is open. */
export function SmallChallengeCarousel() {
  const navigation = useNavigation();
  const challenge = useSelector(
    ({ challenges: { list, registrationChallengeId } }: RootState) => list[registrationChallengeId],
  );
  const room = useSetUpRoom();
  if (challenge?.status !== 'IN_PROGRESS') {
    return room.isLoading && room.isThere ? (
      <PageContainer resetHorizontal resetTop style={styles.section}>
        <PictureNotKnown height={HEIGHT} />
      </PageContainer>
    ) : null;
  }
  const milestones = challenge.challengeMilestonesByChallengeIdList ?? [];
  return (
    <PageContainer resetHorizontal resetTop style={styles.section}>
      <ShortBanner
        theme={themeOf(challenge)}
        heroImage={
          challenge.imageUrl ? <Image source={{ uri: challenge.imageUrl }} style={styles.picture} /> : null
        }
        title="Finish Account setup"
        subtitle={`${percentDone(milestones)}% Complete`}
        callToAction={challenge.reward ? `Earn $${challenge.reward}` : 'Continue'}
        onPress={() => navigation.navigate('ChallengeDetailPage')}
      />
    </PageContainer>
  );
}

interface ShortBannerProps {
  theme?: ThemeChoice;
  onPress: () => void;
  heroImage?: ReactNode;
  callToAction?: string;
  title: string;
  subtitle: string;
}

export const ShortBanner = ({
  theme,
  onPress,
  heroImage,
  callToAction,
  title,
  subtitle,
}: ShortBannerProps) => (
  <GradientBackground theme={theme} direction="vertical" style={styles.banner}>
    <Touchable onPress={onPress} style={styles.row}>
      {!!heroImage && <View style={styles.picture}>{heroImage}</View>}
      <View style={styles.texts}>
        <Text style={typo.title5}>{title}</Text>
        <Text style={typo.cardBody3}>{subtitle}</Text>
      </View>
      {typeof callToAction === 'string' && (
        <RoundedButton size="button3" presentation="subtle" buttonText={callToAction} />
      )}
    </Touchable>
  </GradientBackground>
);

const HEIGHT = 67;

const styles = StyleSheet.create({
  section: { marginHorizontal: size.fixed.small },
  banner: { borderRadius: 15 },
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.small, padding: size.fixed.small },
  picture: { width: 29, height: 28 },
  texts: { flex: 1 },
});
