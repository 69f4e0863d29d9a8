/*
 * Lets the member switch between active and inactive gift cards and shows the list for the chosen
 * side. The choice lives in MyCards, and the switch reports a press back to it. Each side has a
 * small component that calls its own hook, renames the result through listProps and passes it to
 * the shared ZeltoCards list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlainPage } from '@/components/page/PlainPage';
import { TabSwitchGroup } from '@/components/widgets/TabSwitchGroup';
import { TransactionType } from '@/constants/appEnums';
import { useActiveZeltoCards, useInactiveZeltoCards } from '@/hooks/giftCards/useZeltoCards';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { type CardStatus, ZeltoCards } from './ZeltoCards';

/** The gift cards that the member has bought: those to pay with, and those that are over. */
export function MyCards() {
  // The two sides are different component types, so a switch unmounts one and mounts the other.
  // What ZeltoCards holds itself, such as the chosen card and open sheets, starts afresh each
  // time.
  const [selectedCardStatus, setSelectedCardStatus] = useState<CardStatus>('ACTIVE');
  return (
    <PlainPage title="My Cards" alignment="center">
      <View style={styles.switch}>
        <ZeltoCardStatusSwitch
          selectedCardStatus={selectedCardStatus}
          onStatusSelected={setSelectedCardStatus}
        />
      </View>
      {selectedCardStatus === 'ACTIVE' ? <ZeltoActiveCards /> : <ZeltoInactiveCards />}
    </PlainPage>
  );
}

/**
 * The order decides the order of the tabs, and selectedIndex is looked up in it. The satisfies
 * check refuses a value that is not a CardStatus, while as const keeps the exact literals.
 */
const options = [
  { label: 'Active', value: 'ACTIVE' },
  { label: 'Inactive', value: 'INACTIVE' },
] as const satisfies { label: string; value: CardStatus }[];

interface SwitchProps {
  selectedCardStatus: CardStatus;
  onStatusSelected: (status: CardStatus) => void;
}

function ZeltoCardStatusSwitch({ selectedCardStatus, onStatusSelected }: SwitchProps) {
  return (
    <TabSwitchGroup
      options={options}
      selectedIndex={options.findIndex(({ value }) => value === selectedCardStatus)}
      selectedTextColor={colors.quarla.functional.black_100}
      onItemPress={onStatusSelected}
    />
  );
}

function ZeltoActiveCards() {
  // The cards are split off by name because each hook calls them differently. What remains has the
  // same shape for both and fits listProps.
  const { activeCards, ...list } = useActiveZeltoCards(TransactionType.GIFT_CARD);
  return <ZeltoCards {...listProps(list)} data={activeCards} cardStatus="ACTIVE" />;
}

function ZeltoInactiveCards() {
  const { inactiveCards, ...list } = useInactiveZeltoCards(TransactionType.GIFT_CARD);
  return <ZeltoCards {...listProps(list)} data={inactiveCards} cardStatus="INACTIVE" />;
}

/**
 * Derived from the active hook alone. The inactive hook's remainder is passed as this type too, so
 * the compiler objects if the two drift apart in a field that is used here.
 */
type List = Omit<ReturnType<typeof useActiveZeltoCards>, 'activeCards'>;

const listProps = ({ loading, failed, hasMore, loadMoreCards, loadMoreLoading, refetch }: List) => ({
  loading,
  failed,
  hasMore,
  loadMore: loadMoreCards,
  loadingMore: loadMoreLoading,
  onRefresh: refetch,
  cardType: TransactionType.GIFT_CARD,
});

const styles = StyleSheet.create({
  switch: { paddingHorizontal: size.fixed.regular, paddingBottom: size.fixed.small },
});
