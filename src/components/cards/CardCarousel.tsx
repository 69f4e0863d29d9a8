/*
 * Shows a list of cards side by side, each with a picture on the left and texts on the right. All
 * cards share one set of sizes and styles from the props, and only their content comes from the
 * list. An entry with an article id also gets a "Learn" link, which is the one part of a card that
 * reacts to a press.
 */
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { intercom } from '@/api/helpCentre';
import { Image, type ImageProps } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { bodyFont } from '@/theme/fonts';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';

export interface CardCarouselEntry {
  image: ImageProps['source'];
  title?: string;
  subTitle: string;
  /** The id of an article that "Learn" opens. */
  helpCenterArticle?: string;
}

export interface CardCarouselProps {
  list: readonly CardCarouselEntry[];
  /**
   * The texts get what the picture leaves: 320 - 95 = 225 by default, of which the paddings of 10
   * and 30 take 40, so lines are 185 wide. A width set through `cardStyle` does not enter this
   * sum.
   */
  width?: number;
  height?: number;
  imageWidth?: number;
  imageHeight?: number;
  titleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
  cardStyle?: StyleProp<ViewStyle>;
}

/** A strip of cards that scrolls sideways. */
export function CardCarousel({
  list,
  width = 320,
  height = 155,
  imageWidth = 95,
  imageHeight = 95,
  titleStyle,
  subTitleStyle,
  cardStyle,
}: CardCarouselProps) {
  // The index in the key keeps cards with equal or missing titles apart: a first card without a
  // title gets "-card-0". A ScrollView mounts all its children at once, so this suits short lists.
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      {list.map(({ image, title, subTitle, helpCenterArticle }, index) => (
        <View
          key={[title, 'card', index].join('-')}
          style={[styles.card, { width, height }, index === 0 && styles.first, cardStyle]}
        >
          <Image source={image} style={{ width: imageWidth, height: imageHeight }} />
          <View style={[styles.texts, { width: width - imageWidth }]}>
            {title ? <Text style={[styles.title, titleStyle]}>{title}</Text> : null}
            <Text style={[styles.subTitle, subTitleStyle]}>{subTitle}</Text>
            {helpCenterArticle ? (
              <Text
                accessibilityRole="link"
                onPress={() => intercom.showArticle(helpCenterArticle)}
                style={[styles.subTitle, subTitleStyle, styles.learn]}
              >
                Learn
              </Text>
            ) : null}
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The 3B after the colour is its alpha, 59 of 255 or about 23 percent, which needs a six-digit hex
 * colour before it. The first card stands 20 from the edge, and each card leaves 10 after it.
 */
const styles = StyleSheet.create({
  card: {
    ...layout.row.init,
    ...layout.row.vCenter,
    marginRight: 10,
    borderWidth: 2,
    borderStyle: 'solid',
    borderColor: colors.black_500,
    borderRadius: 5.5,
    backgroundColor: `${colors.white}3B`,
  },
  first: { marginLeft: 20 },
  texts: { paddingLeft: 10, paddingRight: 30 },
  title: { ...typo.title3, marginBottom: 3 },
  subTitle: { ...bodyFont, color: colors.black_100 },
  learn: { color: colors.purple_100 },
});
