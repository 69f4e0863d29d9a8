import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { PartyRecord, PurchasePartyRecord } from '@/store/records/parties';
import { BottomSheet, type BottomSheetProps } from '../modals/BottomSheet';
import { ShareParty } from './ShareParty';

export type PartyModalName =
  'share' | 'details' | 'partyChecklist' | 'earnNow' | 'calendar' | 'spendReached' | 'members';

/** What a page gives to its sheets. Each takes what it needs. */
interface PartySheetContext {
  partyData?: PartyRecord | PurchasePartyRecord | null;
  onClose: () => void;
  /** Lets one sheet lead to the next. */
  handleSelectedModal?: (name: PartyModalName) => void;
  onOpenPrepayment?: () => void;
  onContinue?: () => void;
  merchantName?: string | null;
  maxUserRewardValue?: number | null;
}

interface PartySheet {
  label: string;
  render: (page: PartySheetContext) => ReactNode;
  /** It stands on the kit's white sheet. All others bring a dark panel of their own. */
  isLight?: boolean;
}

const sheets: Partial<Record<PartyModalName, PartySheet>> = {
  share: {
    label: 'Share the party',
    render: ({ partyData, onClose }) =>
      partyData && <ShareParty partyData={partyData} closeModal={onClose} />,
  },
};

export interface PartyModalProps
  extends PartySheetContext,
    Omit<BottomSheetProps, 'onClose' | 'children' | 'aria-label'> {
  /** A page starts with an empty name, and keeps the last one when it closes the sheet. */
  selectedModal?: PartyModalName | '';
}

/** The one bottom sheet of a party page. Another name changes what is in it, and the sheet stays open. */
export function PartyModal({
  selectedModal,
  partyData,
  onClose,
  handleSelectedModal,
  onOpenPrepayment,
  onContinue,
  merchantName,
  maxUserRewardValue,
  ...sheetProps
}: PartyModalProps) {
  const sheet = selectedModal ? sheets[selectedModal] : undefined;
  const page = {
    partyData,
    onClose,
    handleSelectedModal,
    onOpenPrepayment,
    onContinue,
    merchantName,
    maxUserRewardValue,
  };
  return (
    <BottomSheet
      {...(!sheet?.isLight && { ground: 'dark', containerStyle: styles.bare })}
      {...sheetProps}
      onClose={onClose}
      aria-label={sheet?.label ?? 'Party'}
    >
      {sheet?.render(page)}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ bare: { padding: 0, paddingTop: 0, paddingBottom: 0 } });
