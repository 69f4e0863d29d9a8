export interface VirtualCardView {
  virtualCardPurchaseId?: string;
}
export interface UserVirtualCardSettings {
  defaultCardBalance?: number | null;
}
export interface VirtualCardActivity {
  transactionId?: string;
}
