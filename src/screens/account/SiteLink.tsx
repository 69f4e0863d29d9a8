/*
 * Lays out one pressable row with a picture, a title and a forward circle, and leaves what a press
 * does to the caller.
 */
import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { ForwardCircle } from '@/components/lists/ForwardCircle';
import { Row } from '@/components/lists/Row';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface SiteLinkProps {
  picture: ImageSourcePropType;
  text: string;
  /**
   * Handed to the row as a whole; the forward circle gets no handler of its own.
   */
  onPress: () => void;
}

export function SiteLink({ picture, text, onPress }: SiteLinkProps) {
  return (
    <Row
      onPress={onPress}
      containerStyle={styles.box}
      left={<Image source={picture} style={styles.picture} />}
      right={<ForwardCircle />}
    >
      <Text style={typo.title5}>{text}</Text>
    </Row>
  );
}

/**
 * The picture is drawn at 44 by 44 whatever the size of its source.
 */
const styles = StyleSheet.create({
  box: {
    gap: size.fixed.small,
    padding: size.fixed.small,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: colors.quarla.functional.black_400,
  },
  picture: { width: 44, height: 44 },
});
