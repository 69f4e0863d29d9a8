import type { ReactNode } from 'react';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Text } from '@/components/primitives/Text';
import { PartyCardPlaceholder } from '@/screens/parties/cards/PartyCardPlaceholder';
import { PartyListCard } from '@/screens/parties/cards/PartyListCard';
import type { PartyRecord } from '@/store/records/parties';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

export interface PartyCardListProps {
  /** Nothing while it loads. */
  data?: readonly PartyRecord[];
  /** A strip; else one card under the other. Either way it is part of a page that scrolls. */
  horizontal?: boolean;
  title?: string;
  /** A button beside the title. */
  actionText?: string;
  actionPress?: () => void;
  emptyComponent?: ReactNode;
}

/** A section of a page with a few parties. Long lists are a `PagedList`. */
export function PartyCardList({
  data,
  horizontal = true,
  title,
  actionText,
  actionPress,
  emptyComponent,
}: PartyCardListProps) {
  return (
    <View style={styles.section}>
      {!!title && (
        <View style={styles.header}>
          <Text accessibilityRole="header" style={[typo.h6, styles.title]}>
            {title}
          </Text>
          {!!actionText && (
            <RoundedButton
              size="button2"
              presentation="subtle"
              buttonText={actionText}
              accessibilityLabel={`${actionText}: ${title}`}
              onPress={actionPress}
            />
          )}
        </View>
      )}
      {data?.length === 0 ? (
        !!emptyComponent && <View style={styles.column}>{emptyComponent}</View>
      ) : horizontal ? (
        <Strip data={data} />
      ) : (
        <View style={styles.column}>
          {data?.map((party) => (
            <PartyListCard key={party.exclusive_rate_id} party={party} horizontal={false} />
          )) ?? <PartyCardPlaceholder horizontal={false} />}
        </View>
      )}
    </View>
  );
}

function Strip({ data }: Pick<PartyCardListProps, 'data'>) {
  const strip = {
    horizontal: true,
    showsHorizontalScrollIndicator: false,
    keyboardShouldPersistTaps: 'handled',
    contentContainerStyle: styles.strip,
  } as const;
  return data ? (
    <FlatList
      {...strip}
      // As many as a phone shows. The others follow when there is time.
      initialNumToRender={2}
      data={data}
      keyExtractor={({ exclusive_rate_id }) => exclusive_rate_id}
      renderItem={({ item }) => <PartyListCard party={item} />}
    />
  ) : (
    <ScrollView {...strip}>
      <PartyCardPlaceholder />
      <PartyCardPlaceholder />
    </ScrollView>
  );
}

const SIDE = size.fixed.small;

const styles = StyleSheet.create({
  section: { gap: size.fixed.regular },
  header: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall, paddingHorizontal: SIDE },
  title: { flex: 1 },
  strip: { gap: size.fixed.extraSmall, paddingHorizontal: SIDE },
  column: { gap: size.fixed.small, paddingHorizontal: SIDE },
});
