/*
 * Draws the top of a merchant's page: either the bare bar on white, or a coloured band with the
 * bar, logo, name, card type and follow button. The follow button reads its state from the store.
 * Following happens straight on the press, whereas unfollowing goes through the sheet, which sends
 * the removal itself. After a follow the store is read again to choose between the confirming
 * sheet and a warning.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert } from '@/api/alerts';
import { currentSession } from '@/api/sessionState';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { useModal } from '@/hooks/generic/useModal';
import { useWatchedMerchants } from '@/hooks/merchants/useWatchedMerchants';
import { useIsFollowing } from '@/store/known';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';
import type { GradientSpec } from '@/theme/gradients';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { getGCType } from '@/utils/giftCardLabels';
import { RoundedButton } from '../buttons/RoundedButton';
import { GradientView } from '../gradients/GradientView';
import { Spinner } from '../panels/Spinner';
import { Text } from '../primitives/Text';
import { FollowMerchantModal } from './FollowMerchantModal';
import { MerchantAvatar } from './MerchantAvatar';
import { MerchantDetailHeaderNavBar } from './MerchantDetailHeaderNavBar';

export interface MerchantDetailHeaderProps {
  merchantName?: string | null;
  merchantLogoUrl?: string | null;
  merchantId: string;
  primaryColor: string;
  customGradient?: GradientSpec;
  /** Only the bar, on white. */
  hideGradient?: boolean;
  /** Missing while it is not known. */
  type?: string | null;
}

const HEIGHT = 270;
const LONG_NAME = 30;

/** The merchant's colour fades downwards, so that the texts at its foot can be read on every colour. */
function Band({ color }: { color: string }) {
  // Colours and locations pair up by position: the merchant's colour holds for the top tenth,
  // purple is reached at three quarters and black at the foot. Start and end share the same x, so
  // the fade runs straight down.
  return (
    <GradientView
      start={{ x: 0, y: 0 }}
      end={{ x: 0, y: 1 }}
      colors={[color, colors.quarla.gradient.purple_300, colors.quarla.functional.black_400]}
      locations={[0.1, 0.75, 1]}
      style={StyleSheet.absoluteFill}
    />
  );
}

/** Who sells, and whether the member follows them. */
export function MerchantDetailHeader(props: MerchantDetailHeaderProps) {
  // The props stay whole here because FollowButton receives them all further down.
  const { merchantLogoUrl, primaryColor, customGradient, hideGradient = false, type } = props;
  const name = props.merchantName ?? '';
  if (hideGradient) return <MerchantDetailHeaderNavBar merchant={name} backgroundColor={colors.white} />;
  // A long name wraps and needs room, so above 30 characters its length is added to the height: 30
  // characters give 270, 40 give 310. In the foot, an undefined type draws nothing, while null
  // still goes to getGCType for a label.
  return (
    <View style={{ minHeight: HEIGHT + (name.length > LONG_NAME ? name.length : 0) }}>
      <Band color={primaryColor} />
      <MerchantDetailHeaderNavBar />
      <View style={styles.foot}>
        <MerchantAvatar
          size={50}
          merchantName={name}
          merchantLogoUrl={merchantLogoUrl}
          customGradient={customGradient}
        />
        <Text accessibilityRole="header" style={typo.h6}>
          {name}
        </Text>
        <View style={styles.line}>
          <Text style={typo.cardTitle3}>{type !== undefined && getGCType(type)}</Text>
          <FollowButton {...props} />
        </View>
      </View>
    </View>
  );
}

function FollowButton({ merchantId, merchantLogoUrl, customGradient, ...rest }: MerchantDetailHeaderProps) {
  const { updateWatchedMerchants, loading } = useWatchedMerchants();
  const [isOpen, openSheet, closeSheet] = useModal();
  // Chooses which of the sheet's two states is shown, as one sheet serves both.
  const [isJustFollowed, setIsJustFollowed] = useState(false);
  // A ref, because a running press must see the newest count after its await. A state value would
  // stay as it was in the render that began the press.
  const presses = useRef(0);
  const name = rest.merchantName ?? '';
  // The same record goes into the ADD here and the DELETE in the sheet, so both concern the same
  // merchant.
  const dataToWatch = { merchantId, name, logoUrl: merchantLogoUrl };
  const isFollowed = useIsFollowing(merchantId);

  // The flag is set together with the opening, so the sheet does not come up with the texts of its
  // last use.
  function open(justFollowed: boolean) {
    setIsJustFollowed(justFollowed);
    openSheet();
  }

  async function press() {
    // Counted before the branch, so that opening the unfollow sheet also outdates a follow still
    // under way.
    presses.current += 1;
    if (isFollowed) return open(false);
    // Remembers which press this is. If the first press holds 1 and a second raises the count to
    // 2, the first finds 1 !== 2 after its request and ends silently, leaving the sheet or warning
    // to the later one. The session is compared likewise, so a result does not appear after the
    // session has changed.
    const own = presses.current;
    const session = currentSession();
    await updateWatchedMerchants(dataToWatch, 'ADD');
    // By now the member may be asking for something else, or be gone.
    if (own !== presses.current || session !== currentSession()) return;
    // Read straight from the store, since isFollowed still has the value from before the request.
    // The merchant's presence in the list, not a return value, decides whether the follow worked.
    if (store.getState().earn.watchedMerchants.some((each) => each.merchantId === merchantId)) open(true);
    else
      showAlert({
        level: ZeltoNotificationLevel.WARNING,
        message: `We couldn’t follow ${name}. Please try again.`,
      });
  }

  // The spinner needs both a running update and a merchant not yet followed, so it stands only
  // beside "Follow", not beside "Following".
  return (
    <>
      <RoundedButton
        size="button3"
        presentation={isFollowed ? 'light-no-border' : 'heavy'}
        buttonText={isFollowed ? 'Following' : 'Follow'}
        rightElement={!isFollowed && loading && <Spinner type="ArcAlt" size={15} color={colors.white} />}
        onPress={() => void press()}
        style={styles.follow}
      />
      <FollowMerchantModal
        visible={isOpen}
        closeModal={closeSheet}
        showMerchantList={isJustFollowed}
        merchantName={name}
        dataToWatch={dataToWatch}
        MerchantAvatar={
          <MerchantAvatar
            alignCenter
            size={60}
            merchantName={name}
            merchantLogoUrl={merchantLogoUrl}
            customGradient={customGradient}
          />
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  foot: { marginTop: 'auto', gap: 8, padding: size.fixed.regular, paddingTop: 0 },
  line: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
  follow: { minWidth: 90 },
});
