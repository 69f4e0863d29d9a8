import { Image, StyleSheet, View } from 'react-native';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { homeImages } from '@/components/images/home';
import { Label } from '@/components/labels/Label';
import { ForwardCircle } from '@/components/lists/ForwardCircle';
import { PictureNotKnown } from '@/components/notKnown/NotKnown';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { GradientProgressBar } from '@/components/progress/GradientProgressBar';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import type { ThemeChoice } from '@/theme/themes';
import { typo } from '@/theme/typo';

interface AccountSetupCardProps {
  theme: ThemeChoice;
  percentComplete: number;
  completeCount: number;
  totalCount: number;
  onPress: () => void;
}

/** How far the account set-up is, which pays when it is done. */
export function AccountSetupCard({
  theme,
  percentComplete,
  completeCount,
  totalCount,
  onPress,
}: AccountSetupCardProps) {
  return (
    <Touchable onPress={onPress} style={styles.section}>
      <GradientBackground theme={theme} style={styles.card}>
        <Image source={homeImages.Cherries} resizeMode="contain" style={styles.picture} />
        <View style={styles.head}>
          <Label size="label4" hasBorder={false} text="EARN $5" />
          <ForwardCircle />
        </View>
        <Text style={typo.title6}>{`${completeCount}/${totalCount} COMPLETE`}</Text>
        <Text style={typo.h4}>ACCOUNT SETUP</Text>
        <GradientProgressBar
          theme="simple3"
          percent={percentComplete}
          backgroundColor={colors.quarla.functional.black_100}
          style={styles.bar}
        />
      </GradientBackground>
    </Touchable>
  );
}

/** Keeps the card's place, so that nothing below it jumps when it comes. */
export const AccountSetupNotKnown = () => (
  <View style={styles.section}>
    <PictureNotKnown height={142} />
  </View>
);

const styles = StyleSheet.create({
  section: { paddingHorizontal: size.fixed.regular, paddingBottom: size.fixed.regular },
  card: { gap: 4, padding: size.fixed.small, borderRadius: 15, overflow: 'hidden' },
  head: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
  picture: {
    position: 'absolute',
    right: 10,
    bottom: 12,
    width: 68,
    height: 80,
    transform: [{ rotate: '8deg' }],
  },
  bar: { width: '65%', marginTop: 6 },
});
