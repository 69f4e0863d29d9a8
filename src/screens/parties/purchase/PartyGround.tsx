/*
 * Lays a page's content over the first picture of a party, or over what PartyPicture shows without
 * one while the party is still loading.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TOP_PADDING } from '@/components/giftCards/purchaseLayout';
import { GradientView } from '@/components/gradients/GradientView';
import { DarkPage } from '@/components/page/DarkPage';
import { PartyPicture } from '@/components/parties/PartyCard';
import { firstPicture } from '@/components/parties/partyTexts';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { picturesOf } from './partyCards';

/** The party's picture, dark where the amount stands and clear towards the foot. */
export function PartyGround({ party, children }: { party?: PurchasePartyRecord; children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  return (
    <DarkPage>
      <PartyPicture url={firstPicture(picturesOf(party?.party_media))} />
      <GradientView {...shade} style={[styles.shade, { paddingTop: top + TOP_PADDING }]}>
        {children}
      </GradientView>
    </DarkPage>
  );
}

/**
 * Colours and locations pair up by index, so both arrays must keep the same length. Going straight
 * down, the black is full at the top, 0.7 at 40% of the height, 0.4 at 70% and 0.1 at the foot,
 * which keeps the text above readable.
 */
const shade = {
  colors: ['rgb(0, 0, 0)', 'rgba(0, 0, 0, 0.7)', 'rgba(0, 0, 0, 0.4)', 'rgba(0, 0, 0, 0.1)'],
  locations: [0, 0.4, 0.7, 1],
  start: { x: 0, y: 0 },
  end: { x: 0, y: 1 },
};

const styles = StyleSheet.create({ shade: { flex: 1 } });
