import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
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
  const cards = data?.map((party) => (
    <PartyListCard key={party.exclusive_rate_id} party={party} horizontal={horizontal} />
  ));
  const waiting = Array.from({ length: horizontal ? 2 : 1 }, (_, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: they stand for nothing yet but their places
    <PartyCardPlaceholder key={place} horizontal={horizontal} />
  ));
  const content = data?.length === 0 ? emptyComponent : (cards ?? waiting);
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
      {horizontal && data?.length !== 0 ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.strip}
        >
          {content}
        </ScrollView>
      ) : (
        !!content && <View style={styles.column}>{content}</View>
      )}
    </View>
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
