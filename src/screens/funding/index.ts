/** The choice of what pays, by name. */

export { FundingSourceLabelAndFeeWithSelectorModal } from '@/components/funding/FundingSourceLabelAndFeeWithSelectorModal';
export { AddFundingSource } from './AddFundingSource';
export { AvailableBalances } from './AvailableBalances';
export { ChooseFundingSource } from './ChooseFundingSource';
export { UnavailableFundingSource } from './UnavailableFundingSource';
