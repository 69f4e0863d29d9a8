import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { PartyRecord, PurchasePartyRecord } from '@/store/records/parties';
import { BottomSheet, type BottomSheetProps } from '../modals/BottomSheet';
import type { PartyModalName } from './partyModalName';
import { ShareParty } from './ShareParty';
import { AddToCalendarModal } from './sheets/AddToCalendarModal';
import { EarnNowInfoModal } from './sheets/EarnNowInfoModal';
import { Members } from './sheets/Members';
import { PartyDetailsModal } from './sheets/PartyDetailsModal';
import { PartySpendLimitReachedModal } from './sheets/PartySpendLimitReachedModal';
import { PrepartyCheckListModal } from './sheets/PrepartyCheckListModal';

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
  /** By a button of its own. */
  hasWayOut?: boolean;
  /** It stands on the kit's own sheet, with its spacing. All others bring a panel from edge to edge. */
  hasRoom?: boolean;
  isLight?: boolean;
}

/** Most sheets tell what only the party's own page knows. */
const ofViewedParty =
  (render: (party: PurchasePartyRecord, page: PartySheetContext) => ReactNode): PartySheet['render'] =>
  (page) =>
    page.partyData && 'users_count' in page.partyData && render(page.partyData, page);

const sheets: Record<PartyModalName, PartySheet> = {
  share: {
    label: 'Share the party',
    render: ({ partyData, onClose }) =>
      partyData && <ShareParty partyData={partyData} closeModal={onClose} />,
  },
  details: {
    label: 'About the party',
    hasWayOut: true,
    render: ofViewedParty((partyData, { onClose, handleSelectedModal }) => (
      <PartyDetailsModal
        partyData={partyData}
        closeModal={onClose}
        handleSelectedModal={(name) => handleSelectedModal?.(name)}
      />
    )),
  },
  partyChecklist: {
    label: 'Prepare to party',
    hasWayOut: true,
    render: ofViewedParty((partyData, { onClose, handleSelectedModal }) => (
      <PrepartyCheckListModal
        partyData={partyData}
        closeModal={onClose}
        handleSelectedModal={handleSelectedModal}
      />
    )),
  },
  calendar: {
    label: 'Get notified',
    hasWayOut: true,
    hasRoom: true,
    render: ofViewedParty((partyData, { onClose }) => (
      <AddToCalendarModal partyData={partyData} closeModal={onClose} />
    )),
  },
  earnNow: {
    label: 'What you earn',
    hasWayOut: true,
    render: ofViewedParty((partyData, { onClose, onOpenPrepayment, handleSelectedModal }) => (
      <EarnNowInfoModal
        partyData={partyData}
        closeModal={onClose}
        openPrepayment={onOpenPrepayment}
        handleSelectedModal={handleSelectedModal}
      />
    )),
  },
  spendReached: {
    label: 'Spending limit reached',
    hasWayOut: true,
    hasRoom: true,
    isLight: true,
    render: ({ onContinue, onClose, maxUserRewardValue }) => (
      <PartySpendLimitReachedModal
        onContinue={onContinue}
        onClose={onClose}
        maxUserRewardValue={maxUserRewardValue}
      />
    ),
  },
  members: {
    label: 'Members of the party',
    isLight: true,
    render: ofViewedParty((party, { onClose }) => <Members party={party} onClose={onClose} />),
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
      ground={sheet?.isLight ? 'light' : 'dark'}
      containerStyle={!sheet?.hasRoom && styles.noRoom}
      {...sheetProps}
      onClose={onClose}
      hasWayOut={sheet?.hasWayOut}
      aria-label={sheet?.label ?? 'Party'}
    >
      {sheet?.render(page)}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ noRoom: { padding: 0, paddingTop: 0, paddingBottom: 0 } });
