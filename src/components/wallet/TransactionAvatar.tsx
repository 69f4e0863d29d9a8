/*
 * Picks and draws the picture of a history row, with a small badge in the corner for some kinds of
 * row. `lookOf` first boils the row down to a name, a photo, a remote source and a local one.
 * `main` and `badge` then each go through the cases in order, and the first that fits wins. Both
 * share one failure flag: when an image reports an error, the flag drops the remote source and the
 * next render falls through to a local image, an initial or the party cake.
 */
import { memo, type ReactNode, useState } from 'react';
import { type ImageStyle, Image as PlatformImage, type StyleProp, StyleSheet, View } from 'react-native';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { Text } from '@/components/primitives/Text';
import { balanceParts, getSmallCardIcon } from '@/hooks/funding/paymentPictures';
import type { TransactionHistoryItem } from '@/hooks/wallet/transactionHistory';
import { colors } from '@/theme/colors';
import type { ThemeChoice } from '@/theme/themes';
import { typo } from '@/theme/typo';
import { upperCase } from '@/utils/text';
import { type PictureSource as Source, sourceOf } from './historyPicture';
import { isDiamondReward } from './transactionTexts';

export interface TransactionAvatarProps extends Partial<TransactionHistoryItem> {
  /** The buyer of a royalty in place of the shop. */
  showRoyaltyUser?: boolean;
  size?: number;
}

const partyCake = require('../../../assets/wallet/party_cake.png') as Source;
const diamond = require('../../../assets/reward_status/diamond-status.png') as Source;

/**
 * Finds the person behind a row, and gives an empty object for kinds that have none. The invite
 * bonus is settled before the privacy check, so `isPrivate` does not hide an invitee.
 */
function memberOf({ transactionType, ...row }: TransactionAvatarProps) {
  if (transactionType === 'INVITE_BONUS')
    return { name: row.inviteeFirstName, photo: row.inviteeAvatarUrl ?? undefined };
  // Who hides has neither a name nor a face.
  if (row.isPrivate) return {};
  if (transactionType === 'NETWORK' || transactionType === 'P2P')
    return { name: row.owner?.firstName, photo: row.owner?.thumb };
  // `purchaser` may be absent, and the empty object then leaves both name and photo undefined.
  if (transactionType === 'ROYALTY') {
    const { firstName, accountByOwnedAccountId } = row.purchaser ?? {};
    return { name: firstName, photo: accountByOwnedAccountId?.accountAvatarUrl };
  }
  return {};
}

/** Everything that a row knows of its picture. */
function lookOf(row: TransactionAvatarProps) {
  const { transactionType, merchant, storeThumb, bankCardType, paymentMethodType } = row;
  const member = memberOf(row);
  // In React Native a bundled image is a number. A numeric `storeThumb` therefore counts as local
  // further down, and other values are treated as a remote address.
  const thumb = typeof storeThumb === 'number' ? undefined : sourceOf(storeThumb);
  // The merchant's logo goes before the thumb of the store.
  const shop = sourceOf(merchant?.logoUrl) ?? thumb;
  // These rows are about a person, so a shop's logo never stands in for a missing photo. Royalties
  // are not among them: they show the shop unless `showRoyaltyUser` asks for the buyer.
  const isPersonal = transactionType === 'NETWORK' || transactionType === 'INVITE_BONUS';
  const network = bankCardType ?? paymentMethodType;
  return {
    name: member.name || merchant?.name || '',
    photo: sourceOf(member.photo),
    remote: isPersonal ? sourceOf(member.photo) : shop,
    local:
      sourceOf(row.bankLogo) ??
      (network ? getSmallCardIcon(network) : undefined) ??
      (typeof storeThumb === 'number' ? storeThumb : undefined),
  };
}

interface DiscProps {
  theme?: ThemeChoice;
  direction?: 'horizontal' | 'vertical';
  children: ReactNode;
}

const Disc = ({ theme, direction = 'horizontal', children }: DiscProps) => (
  <GradientBackground theme={theme} direction={direction} style={styles.disc}>
    {children}
  </GradientBackground>
);

const Inset = ({ source, onError }: { source: Source; onError?: () => void }) => (
  <PlatformImage source={source} style={styles.inset} resizeMode="contain" onError={onError} />
);

const Initial = ({ name, size }: { name: string; size: number }) => (
  <Text style={[styles.initial, { fontSize: size * 0.45, lineHeight: size * 0.6 }]}>
    {upperCase(Array.from(name)[0] ?? '')}
  </Text>
);

interface PictureProps {
  source: Source;
  style?: StyleProp<ImageStyle>;
  onError?: () => void;
}

const Filling = ({ source, style = styles.filling, onError }: PictureProps) => (
  <PlatformImage source={source} style={style} resizeMode="cover" onError={onError} />
);

/** The picture of a row in the history: a shop, a member, a balance or a badge. */
export const TransactionAvatar = memo(function TransactionAvatar(row: TransactionAvatarProps) {
  const { transactionType, type, size = 50, showRoyaltyUser = false, isPrivate } = row;
  // One flag for both the main picture and the badge. Errors from a local image set it as well,
  // which changes nothing for that image, since `local` does not depend on it.
  const [hasFailed, setHasFailed] = useState(false);
  const { name, photo, remote: address, local } = lookOf(row);
  const remote = hasFailed ? undefined : address;
  const isDiamond = isDiamondReward(row);

  // The order matters. Diamond rewards and deposits are settled before any shop or member picture
  // is looked at, and the party cake is what remains when nothing else fits.
  function main(): ReactNode {
    if (isDiamond)
      return (
        <View style={[styles.disc, styles.dark]}>
          <Inset source={diamond} />
        </View>
      );
    if (transactionType === 'DEPOSIT') {
      const isCash = row.cashBalanceDepositType === 'CASH_BALANCE';
      return (
        <View style={[styles.disc, styles.grey]}>
          <Inset source={isCash ? balanceParts.cash : balanceParts.giftCard} />
        </View>
      );
    }
    // A bonus with neither picture falls through to the initial or the party cake. After a remote
    // image fails, this is checked again with `local` alone.
    if (transactionType === 'BONUS' && (remote || local)) {
      // The logo of a named merchant fills the whole disc. Other bonus pictures are inset on a
      // gradient at 80% of its size.
      if (remote && row.merchant?.name) return <Filling source={remote} onError={() => setHasFailed(true)} />;
      return (
        <Disc theme={remote ? 'multi2' : 'multi12'}>
          <Inset source={remote ?? local ?? partyCake} onError={() => setHasFailed(true)} />
        </Disc>
      );
    }
    // A private royalty skips this block and is drawn like any other row, so the buyer is not
    // shown.
    if (showRoyaltyUser && transactionType === 'ROYALTY' && !isPrivate) {
      // `photo` is not cleared by a failure as `remote` is, so the flag has to be asked here.
      // Without it the broken photo would be drawn again instead of the initial.
      if (photo && !hasFailed) return <Filling source={photo} onError={() => setHasFailed(true)} />;
      return (
        <Disc theme="simple4" direction="vertical">
          <Initial name={name} size={size} />
        </Disc>
      );
    }
    if (remote) return <Filling source={remote} onError={() => setHasFailed(true)} />;
    // A `NETWORK` row stands for a person, so it passes over card and bank pictures and goes on to
    // the initial of the name.
    if (local && transactionType !== 'NETWORK') return <Filling source={local} />;
    if (name)
      return (
        <Disc theme="simple1" direction="vertical">
          <Initial name={name} size={size} />
        </Disc>
      );
    return (
      <Disc theme="multi12">
        <Inset source={partyCake} />
      </Disc>
    );
  }

  // A virtual card gets its mark before the kind of transaction is looked at. Apart from that,
  // bonuses and deposits have a badge and other rows have none.
  function badge(): ReactNode {
    if (type === 'VIRTUAL_CARD') return <Filling source={getSmallCardIcon('MASTERCARD')} />;
    if (transactionType === 'BONUS')
      return (
        <Disc theme="multi12">
          <Inset source={partyCake} />
        </Disc>
      );
    if (transactionType !== 'DEPOSIT' || isDiamond) return null;
    // The main picture of a deposit shows which balance it went to, so the bank, card or shop
    // picture moves here. If the remote one fails, the local one takes its place, then the
    // initial.
    const source = remote ?? local;
    if (source) return <Filling source={source} onError={() => setHasFailed(true)} />;
    if (!name) return null;
    // The initial is sized for the badge, not for the avatar: at size 50 the badge is 18.5 wide
    // and the font about 8.3.
    return (
      <Disc theme="simple4" direction="vertical">
        <Initial name={name} size={size * 0.37} />
      </Disc>
    );
  }

  // Worked out before rendering, so that a row without a badge does not get an empty white ring.
  const corner = badge();
  return (
    // The name stands beside it.
    <View aria-hidden style={{ width: size, height: size }}>
      <View style={styles.frame}>{main()}</View>
      {corner ? (
        <View style={[styles.badge, { width: size * 0.37, height: size * 0.37 }]}>{corner}</View>
      ) : null}
    </View>
  );
});

const { black_100, black_500, white } = colors.quarla.functional;

const styles = StyleSheet.create({
  frame: { width: '100%', height: '100%', borderRadius: 25, overflow: 'hidden', backgroundColor: black_500 },
  disc: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  dark: { backgroundColor: black_100, padding: '9%' },
  grey: { backgroundColor: black_500 },
  inset: { width: '80%', height: '80%' },
  filling: { width: '100%', height: '100%' },
  initial: { ...typo.title2, color: white },
  badge: {
    position: 'absolute',
    right: -3,
    bottom: -3,
    overflow: 'hidden',
    borderWidth: 2,
    borderRadius: 15,
    borderColor: white,
    backgroundColor: white,
  },
});
