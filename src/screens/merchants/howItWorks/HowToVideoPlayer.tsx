import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { CircleButton } from '@/components/buttons/CircleButton';
import { BorderGradient } from '@/components/gradients/BorderGradient';
import { icons } from '@/components/icons/icons';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

export interface HowToVideoPlayerProps {
  hasVideo: boolean;
  title: string;
  playVideo: () => void;
  backgroundColor?: string;
  /** The gift card unless another one is given. */
  VideoIcon?: ImageSourcePropType;
}

/** Leads to the stories of a page. */
export function HowToVideoPlayer({
  hasVideo,
  title,
  playVideo,
  backgroundColor = colors.white,
  VideoIcon = require('../../../../assets/images/trans-gift-card.png'),
}: HowToVideoPlayerProps) {
  if (!hasVideo) return null;
  return (
    <Touchable onPress={playVideo}>
      <BorderGradient theme="multi2" style={[styles.frame, { backgroundColor }]}>
        <View style={styles.row}>
          <Image source={VideoIcon} style={styles.picture} />
          <View style={styles.texts}>
            <Text numberOfLines={2} style={typo.title5}>
              {title}
            </Text>
            <Text style={styles.subtitle}>Watch this video</Text>
          </View>
          <CircleButton hasBackground>
            <icons.actions.PlayFilled width={12} height={12} color={colors.quarla.functional.black_100} />
          </CircleButton>
        </View>
      </BorderGradient>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  frame: { borderRadius: 15 },
  row: { ...layout.row.init, ...layout.row.vCenter, width: '100%', gap: size.fixed.small, padding: 13 },
  picture: { width: 44, height: 44 },
  texts: { flex: 1 },
  subtitle: { ...typo.cardBody4, color: colors.secondaryText },
});
