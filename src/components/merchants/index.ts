/** What a merchant's page is made of, by name. Import the file that defines a thing. */

export { CreateCard, CreateCardStickyFooter } from './CreateCard';
export { HowItWorks } from './HowItWorks';
export { MerchantAvatar } from './MerchantAvatar';
export { MerchantDetailAbout } from './MerchantDetailAbout';
export { MerchantDetailHeader } from './MerchantDetailHeader';
export { MerchantDetailHeaderNavBar } from './MerchantDetailHeaderNavBar';
export { MerchantHistory } from './MerchantHistory';
export { MoreWaysToEarn } from './MoreWaysToEarn';
export { StackRewards } from './StackRewards';
