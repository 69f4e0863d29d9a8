/*
 * Lays bank cards out in a horizontally scrolling strip under a heading and hands a pressed card
 * back to the caller. Each record becomes a plastic card that also gets its last digits and its
 * standing, as worked out from the record. Nothing is kept here: the records and the press handler
 * both arrive as props.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { PlasticCard } from '@/components/cards/PlasticCard';
import { Text } from '@/components/primitives/Text';
import { standingOf } from '@/hooks/funding/obstacles';
import type { PaymentMethod } from '@/store/records/funding';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface CardFunctions {
  cardFunctions: { onPress: (card: PaymentMethod) => void };
}

/**
 * The rest pattern takes cardFunctions out of the props, so card holds just the record, and that
 * record is what the press handler receives.
 */
const MoveMoneyCard = ({ cardFunctions, ...card }: PaymentMethod & CardFunctions) => (
  <PlasticCard
    {...card}
    lastDigits={card.lastFourDigits}
    problem={standingOf(card)}
    onPress={() => cardFunctions.onPress(card)}
  />
);

/** The member's bank cards side by side. */
export function MoveMoneyCardList({
  bankCardList,
  cardFunctions,
}: CardFunctions & { bankCardList: PaymentMethod[] }) {
  // Without cards the heading goes as well, instead of standing over an empty strip.
  if (bankCardList.length === 0) return null;
  return (
    <View>
      <Text accessibilityRole="header" style={styles.title}>
        Bank Cards
      </Text>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={bankCardList}
        keyExtractor={({ bankCardId }) => bankCardId ?? ''}
        renderItem={({ item }) => <MoveMoneyCard {...item} cardFunctions={cardFunctions} />}
        contentContainerStyle={styles.cards}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { ...typo.h8, paddingHorizontal: size.fixed.regular },
  // Room for the shadows of the cards.
  cards: { gap: size.fixed.small, paddingHorizontal: size.fixed.regular, paddingVertical: size.fixed.small },
});
