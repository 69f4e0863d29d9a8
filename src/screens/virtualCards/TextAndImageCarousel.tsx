import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Carousel } from '@/components/media/Carousel';
import { Text } from '@/components/primitives/Text';
import type { Slide } from '@/hooks/virtualCards/linkBankSlides';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const TURNS_EVERY_MS = 5000;
const PICTURE_HEIGHT = 270;

/** Pictures with a few words each, which turn by themselves. */
export function TextAndImageCarousel({ carouselData }: { carouselData: readonly Slide[] }) {
  const { height } = useWindowDimensions();
  // The words below it need their place on small phones too.
  const picture = [styles.picture, { height: Math.min(PICTURE_HEIGHT, height * 0.32) }];
  return (
    <Carousel
      bullets
      delay={TURNS_EVERY_MS}
      bulletStyle={styles.bullet}
      chosenBulletStyle={styles.chosen}
      style={styles.carousel}
    >
      {carouselData.map(({ image, info }) => (
        <View key={info.title} style={styles.slide}>
          <Image source={image} resizeMode="contain" style={picture} />
          <Text center style={typo.h1}>
            {info.title}
          </Text>
          <Text center style={typo.cb2}>
            {info.body}
          </Text>
        </View>
      ))}
    </Carousel>
  );
}

const { black_100, white } = colors.quarla.functional;

const styles = StyleSheet.create({
  carousel: { flexShrink: 1, width: '100%' },
  slide: { alignItems: 'center', gap: size.fixed.small, paddingHorizontal: size.fixed.regular },
  picture: { width: 230 },
  bullet: { backgroundColor: white },
  chosen: { backgroundColor: black_100 },
});
