/*
 * Offers two actions on one video: playing it in the VideoPlayer screen and sharing it together
 * with the member's referral link. The link comes from a hook and may be absent; the share button
 * is then disabled, and its handler checks once more before it builds the message.
 */
import { StyleSheet } from 'react-native';
import { ActionCard } from '@/components/cards/ActionCard';
import { articleImages } from '@/components/images/home';
import { PageContainer } from '@/components/page/PageContainer';
import { settings } from '@/constants/settings';
import { howToPayVideoMessages } from '@/constants/shareMessages';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { type ReferralLink, useReferralLink } from '@/hooks/network/referralLink';
import { share } from '@/platform/share';

interface HomeHowToPayVideoProps {
  /** The buttons alone, for a card that says the rest. */
  onlyActions?: boolean;
  /** No space above. */
  bare?: boolean;
}

function videoMessage({ referralUrl }: ReferralLink) {
  const { title, subject, message, url } = howToPayVideoMessages.video;
  // The parts are joined without separators, so spaces and line breaks must be in the constants.
  // With parts "A " and " B ", link "L" and video address "V", the message reads "A L B V".
  const [invitation, callToInvite] = message;
  return { title, subject, message: `${invitation}${referralUrl}${callToInvite}${url}` };
}

/** Plays the video on paying with Zelto, and shares it with the member's own link. A seat without one has nothing to share. */
export function HomeHowToPayVideo({ onlyActions = false, bare = false }: HomeHowToPayVideoProps) {
  const navigation = useNavigation();
  const link = useReferralLink();
  const [, runAlone] = useOneAtATime();
  const play = () =>
    navigation.navigate('VideoPlayer', { videoUrl: `${settings.storiesUrl}/how-to-pay/how-to-pay.mp4` });
  // With onlyActions the spread adds nothing, so the ActionCard gets no thumbnail or texts, and
  // the container no background.
  return (
    <PageContainer
      reset={onlyActions}
      resetTop={bare}
      topSpacingType="small"
      background={onlyActions ? undefined : 'white'}
    >
      <ActionCard
        {...(!onlyActions && {
          thumbnail: articleImages.holdingPhoneCircle,
          title: 'Share this video',
          subTitle: 'Introduce Zelto to your friends.',
        })}
        primaryButtonOnPress={play}
        secondaryButtonOnPress={() => link && void runAlone(() => share(videoMessage(link)))}
        secondaryButtonProps={{ disabled: !link }}
        actionPanelStyle={onlyActions && styles.close}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({ close: { marginTop: 0 } });
