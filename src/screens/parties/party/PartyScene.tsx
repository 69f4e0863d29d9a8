/*
 * Lays out a full-screen party page from slots its caller fills. The first picture goes at the
 * back, a dark gradient over it, and a scroll view with the content on top, so the order of the
 * children is the stacking order. In the scroll view the top slot comes first, then a row with the
 * free content beside the side column, then the panel in its half-transparent box.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GradientView } from '@/components/gradients/GradientView';
import { DarkPage } from '@/components/page/DarkPage';
import { PartyPicture } from '@/components/parties/PartyCard';
import { firstPicture } from '@/components/parties/partyTexts';
import type { PartyMedia } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';

export interface PartySceneProps {
  pictures?: PartyMedia['rsvp_media'];
  top: ReactNode;
  /** Stands at the right edge, just above the panel. */
  side: ReactNode;
  /** Between the top and the side column. */
  children?: ReactNode;
  panel: ReactNode;
}

/** A party's own page: what it offers, over its picture. */
export function PartyScene({ pictures, top, side, children, panel }: PartySceneProps) {
  // The insets keep the content clear of the system bars, as the picture and gradient run beneath
  // them. At the bottom the larger of inset and small size wins, so a bottom inset of 0 still
  // leaves a margin.
  const insets = useSafeAreaInsets();
  return (
    <DarkPage>
      <PartyPicture url={firstPicture(pictures)} />
      <GradientView {...shade} style={StyleSheet.absoluteFill} />
      <ScrollView
        alwaysBounceVertical={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[
          styles.content,
          {
            paddingTop: insets.top + size.fixed.extraSmall,
            paddingBottom: Math.max(insets.bottom, size.fixed.small),
          },
        ]}
      >
        {top}
        <View style={styles.middle}>
          <View style={styles.words}>{children}</View>
          {side}
        </View>
        <View style={styles.panel}>{panel}</View>
      </ScrollView>
    </DarkPage>
  );
}

const { pure_black, pure_black_half_transparent } = colors.quarla.functional;

/**
 * The first two stops share one colour, so the upper half is evenly dimmed and only the rest fades
 * to solid black. On a page 800 high the fade begins at about 397.
 */
const shade = {
  colors: ['rgba(0, 0, 0, 0.5)', 'rgba(0, 0, 0, 0.5)', pure_black],
  locations: [0, 0.4963, 1],
  start: { x: 0, y: 0 },
  end: { x: 0, y: 1 },
};

/**
 * Growing both content and middle pushes the panel to the bottom when there is room to spare.
 * Taller content simply scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: size.fixed.regular, paddingHorizontal: size.fixed.small },
  middle: { flexGrow: 1, flexDirection: 'row', alignItems: 'flex-end', gap: size.fixed.extraSmall },
  words: { flex: 1, alignSelf: 'stretch', gap: size.fixed.small },
  panel: {
    gap: size.fixed.small,
    padding: size.fixed.small,
    borderRadius: 20,
    backgroundColor: pure_black_half_transparent,
  },
});
