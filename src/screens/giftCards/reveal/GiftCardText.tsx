/*
 * Lays out one labelled fact as a row, or draws nothing when there is no value. The cashback form
 * swaps the plain value for a label with a plus sign, and the caller may add a small picture in
 * front of a plain value.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StatusLabel } from '@/components/labels/StatusLabel';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface Props {
  /**
   * A colon is added here, so the caller passes the bare name. An empty title gets no colon.
   */
  title: string;
  /**
   * Null, undefined and an empty text all drop the whole row. A text of "0" is not empty and is
   * drawn.
   */
  text?: string | null;
  cashback?: boolean;
  /**
   * A function, so the picture is only built when a plain value is drawn; the cashback form does
   * not call it.
   */
  thumbnail?: () => ReactNode;
}

/** A fact about a card: its name on the left, its value on the right. Nothing of what is not known. */
export function GiftCardText({ title, text, cashback = false, thumbnail }: Props) {
  if (!text) return null;
  return (
    <View style={[styles.row, cashback && styles.cashback]}>
      <Text style={cashback ? typo.title5 : [typo.cardBody1, styles.title]}>{title && `${title}:`}</Text>
      {cashback ? (
        <StatusLabel theme="primary3" isLessRounded>{`+ ${text}`}</StatusLabel>
      ) : (
        <View style={styles.value}>
          {thumbnail?.()}
          <Text right numberOfLines={1} style={[typo.cardTitle2, styles.text]}>
            {text}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * The value takes at most 55% of the row, and the text in it may shrink. A long value is therefore
 * cut to one line and leaves room for the title and the picture.
 */
const styles = StyleSheet.create({
  row: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between', marginVertical: 7 },
  cashback: { marginTop: size.fixed.regular },
  title: { color: colors.secondaryText },
  value: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'flex-end', gap: 5, maxWidth: '55%' },
  text: { flexShrink: 1 },
});
