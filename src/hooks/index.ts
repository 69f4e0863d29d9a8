/** The hooks for screens, by name. Inside `hooks/` import the hook's own file. */

export { useIsFocused, useNavigation, useRoute } from './app/navigationHooks';
export { useAchFlow } from './app/useAchFlow';
export { useBalance } from './app/useBalance';
export { useCanMoveNode } from './app/useCanMoveNode';
export { useCampaignsWithAccessLevel } from './campaigns/useCampaignsWithAccessLevel';
export { useChallenges } from './challenges/useChallenges';
export { useConfirmationPrompt } from './generic/useConfirmationPrompt';
export { useCountDownTimer } from './generic/useCountDownTimer';
export { useEffectCustom } from './generic/useEffectCustom';
export { useFetch } from './generic/useFetch';
export { useModal } from './generic/useModal';
export { useObservable } from './generic/useObservable';
export { usePagination } from './generic/usePagination';
export { usePrevious } from './generic/usePrevious';
export { usePromisedQuery } from './generic/usePromisedQuery';
export { useGiftCard } from './giftCards/useGiftCard';
export { useMerchant } from './merchants/useMerchant';
export { usePermissions } from './permissions/usePermissions';
export { useAccountSeats } from './session/useAccountSeats';
export { useAppOpen } from './session/useAppOpen';
export { useAuth } from './session/useAuth';
export { useDevice } from './session/useDevice';
export { useIsBusinessAccount } from './session/useIsBusinessAccount';
export { useUser } from './session/useUser';
export { useMFA } from './signIn/useMFA';
export { useEventHandlers } from './startup/useEventHandlers';
