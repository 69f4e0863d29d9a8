import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { ProgressCard } from '@/components/challenges/ProgressCard';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { backgroundImages } from '@/components/images/backgrounds';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import type { ThemeChoice } from '@/theme/themes';
import { typo } from '@/theme/typo';

const hills = backgroundImages.HillsCloud;

interface HomePageMissionCardProps {
  headerTitle: string;
  milestoneId?: string;
  userChallengeId?: string;
  title: string;
  instructions?: string | null;
  progress?: number;
  logoUrl?: string | null;
  /** A gradient theme's name. One that is missing or unknown takes the usual one. */
  theme?: string;
  backgroundImage?: ImageSourcePropType;
}

/** The next milestone of the member's first challenge. */
export function HomePageMissionCard({
  headerTitle,
  milestoneId,
  userChallengeId,
  title,
  instructions,
  progress,
  logoUrl,
  theme,
  backgroundImage = hills,
}: HomePageMissionCardProps) {
  const { navigate } = useNavigation();
  const open = () => {
    if (milestoneId && userChallengeId) navigate('MilestoneDetail', { milestoneId, userChallengeId });
  };
  return (
    // Screen readers and keyboards use the card inside: there is no button within a button.
    <Touchable accessible={false} focusable={false} accessibilityRole="none" onPress={open}>
      <GradientBackground theme={theme as ThemeChoice} style={styles.card}>
        <Image source={backgroundImage} resizeMode="cover" style={layout.cover} />
        <View style={styles.badge}>
          <Text style={typo.label5}>{headerTitle}</Text>
        </View>
        {logoUrl ? <Image source={{ uri: logoUrl }} resizeMode="contain" style={styles.picture} /> : null}
        <View style={styles.progress}>
          <ProgressCard
            isHomePage
            hasRightChevron
            shouldShowProgressBar
            theme={theme}
            title={title}
            instructions={instructions}
            progress={progress}
            milestoneId={milestoneId}
            onPress={open}
          />
        </View>
      </GradientBackground>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { width: 275, height: 330, borderRadius: 15, overflow: 'hidden' },
  badge: {
    position: 'absolute',
    top: size.fixed.small,
    left: size.fixed.small,
    paddingHorizontal: 6,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: colors.white,
  },
  picture: { alignSelf: 'center', width: 160, height: 160, marginTop: 40 },
  progress: { position: 'absolute', left: size.fixed.small, bottom: size.fixed.small },
});
