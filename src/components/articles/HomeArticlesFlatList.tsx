/*
 * Draws a sideways carousel with one card for each record in `learnArticles`, and opens that
 * record's route on a press. Looks and wording come from the record: its style names are looked up
 * in `typo`, and its colour or gradient fills the card. The component keeps no state of its own,
 * so a new article needs only a new record.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { FlatList } from 'react-native-gesture-handler';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { GradientBackground } from '../gradients/GradientBackground';
import { GradientView } from '../gradients/GradientView';
import { Text } from '../primitives/Text';
import { Touchable } from '../primitives/Touchable';
import { learnArticles } from './learnArticles';

/** The carousel of the how-it-works articles. */
export function HomeArticlesFlatList() {
  const navigation = useNavigation();
  // Siblings paint in the order they are written, so the order inside the card matters: colour or
  // gradient, then the shade, then the picture, and the words last. A shade placed after the text
  // would darken it. All cards are rendered at once, and the index in the key keeps two articles
  // of the same title apart.
  return (
    <FlatList
      horizontal
      data={learnArticles}
      initialNumToRender={learnArticles.length}
      keyExtractor={({ title }, index) => `${index}-${title}`}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <Touchable onPress={() => navigation.navigate(item.navTo)} style={styles.card}>
          {item.color ? (
            <View style={[StyleSheet.absoluteFill, { backgroundColor: item.color }]} />
          ) : (
            <GradientBackground theme={item.gradient} style={StyleSheet.absoluteFill} />
          )}
          <GradientView {...shade} style={StyleSheet.absoluteFill} />
          <Image source={item.image} resizeMode="stretch" style={layout.cover} />
          <Text style={[typo[item.titleStyle], styles.text]}>{item.title}</Text>
          {item.subtitle ? (
            <Text style={[item.subtitleStyle && typo[item.subtitleStyle], styles.text]}>{item.subtitle}</Text>
          ) : (
            <View style={styles.noSubtitle} />
          )}
          <Text style={[typo.ct3, styles.text, item.timeStyle]}>{item.time}</Text>
        </Touchable>
      )}
    />
  );
}

/** White words can be read on the light gradients too. */
const shade = {
  colors: [
    'rgba(0, 0, 0, 0.42)',
    'rgba(0, 0, 0, 0.4)',
    'rgba(0, 0, 0, 0.32)',
    'rgba(0, 0, 0, 0.1)',
    'rgba(0, 0, 0, 0)',
  ],
  locations: [0, 0.4, 0.65, 0.9, 1],
  start: { x: 0, y: 0 },
  end: { x: 1, y: 0 },
};

/**
 * The absolute layers have square corners; `overflow: 'hidden'` is what cuts them to the card's
 * radius of 15.
 */
const styles = StyleSheet.create({
  list: { gap: size.fixed.small, paddingHorizontal: size.fixed.regular },
  card: { width: 270, height: 140, padding: size.fixed.small, borderRadius: 15, overflow: 'hidden' },
  text: { color: colors.white },
  // Its line stays: the time is raised by as much where there is none.
  noSubtitle: { height: 22 },
});
