/** What lists and selectors of funding sources are made of. */

export { ApplyBalanceToggle } from './ApplyBalanceToggle';
export { BackUpFundingSourceItem } from './BackUpFundingSourceItem';
export { FundingSourceItem } from './FundingSourceItem';
export { FundingSourceLabelAndFeeWithSelectorModal } from './FundingSourceLabelAndFeeWithSelectorModal';
export { FundingSourceStackedLabel } from './FundingSourceStackedLabel';
export { RenderSelected } from './RenderSelected';
