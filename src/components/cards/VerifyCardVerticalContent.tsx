import { StyleSheet } from 'react-native';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { MediaCard, type MediaCardProps } from './MediaCard';

/** What stands in the middle of a verification page: a picture, what to do, and why. */
export function VerifyCardVerticalContent(props: MediaCardProps) {
  return (
    <MediaCard
      isTitleOneLine={false}
      titleStyle={styles.title}
      descriptionStyle={styles.description}
      headerElementContainerStyle={styles.header}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  header: { marginBottom: size.fixed.large },
  title: { ...typo.title2, textAlign: 'center', paddingVertical: 0, marginBottom: size.fixed.extraSmall },
  description: { ...typo.p2, textAlign: 'center', paddingTop: 0, color: colors.secondaryText },
});
