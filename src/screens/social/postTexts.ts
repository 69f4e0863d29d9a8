import type { PrivatePost, RewardPost } from '@/store/records/social';
import { colors } from '@/theme/colors';
import { formatCurrency } from '@/utils/money';
import type { PostPurchaseProps } from './PostPurchase';

/** The posts of a list are painted otherwise than the one that a page is about. */
export const postColours = {
  card: {
    network: colors.quarla.functional.yellow,
    purchase: colors.quarla.functional.green,
    withVoucher: colors.quarla.functional.blue,
  },
  thread: {
    network: colors.orange_100,
    purchase: colors.green_100,
    withVoucher: colors.purple_100,
  },
};

export const earnedText = (rewardAmount: number): string =>
  rewardAmount < 0.01 ? '< $0.01' : `+ ${formatCurrency(rewardAmount, 2)}`;

/** A card pays at shops that nobody here knows, and a purchaser may have left: the line goes without them. */
function inNetwork({ networkRewardCount, purchase }: PrivatePost | RewardPost) {
  const earned = networkRewardCount > 1 ? `Earned ${networkRewardCount}x` : 'Earned';
  const purchaser = purchase?.purchaser?.username;
  const shop = purchase?.merchant?.name;
  if (!purchaser) return atShop(earned, shop);
  return { overTitle: `${earned} with`, title: shop ? `@${purchaser} at ${shop}` : `@${purchaser}` };
}

const atShop = (earned: string, shop: string | null | undefined) => ({
  overTitle: shop ? `${earned} at` : earned,
  title: shop,
});

/** Says how the author earned; nothing about a kind of reward that this version does not know. */
export function purchaseTexts(post: RewardPost, colours: typeof postColours.card): PostPurchaseProps {
  const { rewardType, rewardAmount, purchase, usedVoucher, hasInviteReward } = post;
  const isNetwork = rewardType === 'NETWORK_REWARD';
  const isPurchase = rewardType === 'PURCHASER_REWARD';
  const shop = purchase?.merchant?.name;
  const own = isPurchase ? atShop('Earned', shop) : { title: shop };
  const notes = [usedVoucher && 'Applied Voucher', hasInviteReward && 'Invite Bonus'];
  return {
    ...(isNetwork ? inNetwork(post) : own),
    amount: earnedText(rewardAmount),
    amountColor: isNetwork ? colours.network : usedVoucher ? colours.withVoucher : colours.purchase,
    notes: notes.filter((note) => note !== false),
  };
}

export const hiddenPurchaseTexts = (post: PrivatePost): PostPurchaseProps => ({
  ...inNetwork(post),
  amount: earnedText(post.rewardAmount),
  amountColor: colors.orange_100,
});
