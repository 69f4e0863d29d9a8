import { ScrollView, StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { SocialAvatar } from '@/components/avatars/SocialAvatar';
import { StackingAvatars } from '@/components/avatars/StackingAvatars';
import { Thumbnail } from '@/components/avatars/Thumbnail';
import { Divider } from '@/components/dividers/Divider';
import { PageDivider } from '@/components/dividers/PageDivider';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { PlaceholderGraidnet } from '@/components/gradients/PlaceholderGraidnet';
import { Text } from '@/components/primitives/Text';
import { settings } from '@/constants/settings';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const { black_100, black_120, black_130, black_200, black_250, black_300, black_350, white } =
  colors.quarla.functional;

const face = (name: string) => `${settings.apiHost}/sandbox/faces/${name}.jpg`;

const texts = [
  [white, 'white: Titles'],
  [black_350, 'black_350: What stands under them'],
  [black_300, 'black_300: What stands under them'],
  [black_250, 'black_250: The darkest for small print'],
  [black_200, 'black_200: For symbols only'],
] as const;

function Part({ title, children }: { title: string; children: React.ReactNode }) {
  return (
    <View style={styles.part}>
      <Text role="heading" textColor={white} style={typo.h8}>
        {title}
      </Text>
      {children}
    </View>
  );
}

/** What parties are made of, on their ground. */
export function DarkPages() {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Part title="Avatars">
        <View style={styles.row}>
          <Avatar uri={face('noa')} />
          <Avatar uri={face('kai')} hasBorder />
          <Avatar firstName="Mia" lastName="Lund" userId="1" />
          <Avatar firstName="Leo" userId="abc" hasBorder />
          <Avatar useAsset />
        </View>
        <View style={styles.row}>
          <SocialAvatar
            primaryUrl={face('gia')}
            isOnline
            subUrl={`${settings.apiHost}/sandbox/shops/harbor-coffee-logo.webp`}
          />
          <StackingAvatars
            avatars={[face('jo'), face('ivo')]}
            names={['Jo', 'Ivo']}
            ids={['1', '2']}
            listAvatar
          />
          <StackingAvatars avatars={[face('eva'), null]} names={['Eva', 'Max']} ids={['3', '2']} />
        </View>
        <Text textColor={black_300} style={typo.c2}>
          A picture that is still loading, as it is and with colours for dark pages
        </Text>
        <View style={styles.row}>
          <Thumbnail />
          <Thumbnail loaderColor={black_200} loaderWrapperStyle={styles.darkPlaceholder} />
        </View>
      </Part>
      <Part title="While loading">
        <View style={styles.row}>
          <PlaceholderGraidnet style={styles.circle} />
          <View style={styles.lines}>
            <PlaceholderGraidnet style={styles.title} />
            <PlaceholderGraidnet style={styles.subtitle} />
          </View>
        </View>
        <View style={styles.panel}>
          <PlaceholderGraidnet style={styles.chip} />
          <PlaceholderGraidnet style={styles.pill} />
        </View>
      </Part>
      <Part title="Dividers">
        <Text textColor={black_300} style={typo.c2}>
          Divider, PageDivider and RuleDivider as they are: for white pages
        </Text>
        <Divider />
        <PageDivider />
        <RuleDivider size="sm" />
        <Text textColor={black_300} style={typo.c2}>
          RuleDivider between rows in black_130, between sections in black_120
        </Text>
        <RuleDivider size="sm" color={black_130} />
        <RuleDivider size="lg" color={black_120} />
      </Part>
      <Part title="Grey texts">
        {[black_100, black_120].map((ground) => (
          <View key={ground} style={[styles.panel, { backgroundColor: ground }]}>
            {texts.map(([color, text]) => (
              <Text key={color} textColor={color} style={typo.c2}>
                {text}
              </Text>
            ))}
          </View>
        ))}
      </Part>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: black_100 },
  content: { padding: size.fixed.regular, gap: size.fixed.large },
  part: { gap: size.fixed.small },
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.small },
  panel: {
    padding: size.fixed.regular,
    gap: size.fixed.small,
    borderRadius: size.fixed.small,
    backgroundColor: black_120,
  },
  darkPlaceholder: { borderWidth: 0, backgroundColor: black_130 },
  lines: { flex: 1, gap: size.fixed.extraSmall },
  circle: { width: 48, height: 48, borderRadius: 24 },
  title: { width: '70%', height: 14, borderRadius: 7 },
  subtitle: { width: '45%', height: 12, borderRadius: 6 },
  chip: { width: 81, height: 21, borderRadius: 4 },
  pill: { height: 40, borderRadius: 20 },
});
