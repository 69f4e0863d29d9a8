/*
 * Shows a swipeable stack of cards in three conditions: a working stack, a stack of one card, and
 * a loading one. The working stack owns the list of cards still held; finishing a card shortens
 * that list, and a button restores it. The loading cards reuse the real card's styles, which keeps
 * their outline alike.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { SwipeCardStack } from '@/components/cards/SwipeCardStack';
import { PlaceholderGraidnet } from '@/components/gradients/PlaceholderGraidnet';
import { images } from '@/components/images';
import { Text } from '@/components/primitives/Text';
import { useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { OnBothGrounds } from '../Specimens';

/**
 * The index becomes the id, giving 0, 1 and 2. Removal goes by this id and not by position, so it
 * stays right after the list has shrunk.
 */
const cards = ['Water the plants', 'Call grandmother about Sunday', 'Return the book'].map((title, id) => ({
  id,
  title,
  message: 'It takes two minutes, and somebody will be glad.',
}));

function Card({ title, message, onPress }: { title: string; message: string; onPress: () => void }) {
  // The text colour is read from the ground around the card, so the same card can be placed on
  // different grounds.
  const { secondaryText } = useGround();
  return (
    <View style={styles.card}>
      <Image source={images.icons.BigCoin} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={typo.title4}>
          {title}
        </Text>
        <Text numberOfLines={3} textColor={secondaryText} style={typo.cardBody3}>
          {message}
        </Text>
        <RoundedButton theme="dual6" buttonText="Done" onPress={onPress} />
      </View>
    </View>
  );
}

function Stack() {
  // Starts from the shared constant, which is never changed: filter returns a new array, so
  // handing the constant back restores all three. Pressing Done on id 1 leaves ids 0 and 2.
  const [held, setHeld] = useState(cards);
  return (
    <>
      <SwipeCardStack
        allCards={held}
        renderCard={(card) => (
          <Card {...card} onPress={() => setHeld(held.filter(({ id }) => id !== card.id))} />
        )}
      />
      <RoundedButton presentation="subtle" buttonText="All cards back" onPress={() => setHeld(cards)} />
    </>
  );
}

const Loading = () => (
  <View style={styles.card}>
    <PlaceholderGraidnet style={styles.picture} />
    <View style={styles.texts}>
      <PlaceholderGraidnet style={styles.line} />
      <PlaceholderGraidnet style={styles.line} />
    </View>
  </View>
);

export const CardStack = () => (
  <OnBothGrounds>
    <Stack />
    <SwipeCardStack
      allCards={cards.slice(0, 1)}
      renderCard={(card) => <Card {...card} onPress={() => {}} />}
    />
    <SwipeCardStack isLoading renderLoadingState={() => <Loading />} />
  </OnBothGrounds>
);

/**
 * The picture has a fixed size while the texts take the remaining width; minHeight keeps a card
 * with little text at 150.
 */
const styles = StyleSheet.create({
  card: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.small,
    padding: size.fixed.small,
    minHeight: 150,
  },
  picture: { width: 90, height: 90, borderRadius: 10 },
  texts: { flex: 1, gap: size.fixed.extraSmall, paddingRight: size.fixed.large },
  line: { height: 14, borderRadius: 7 },
});
