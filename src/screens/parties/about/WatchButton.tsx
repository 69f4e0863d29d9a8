import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { icons } from '@/components/icons/icons';
import { InfoVideos } from '@/components/media/InfoVideos';
import { useModal } from '@/hooks/generic/useModal';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';

const { black_130, white } = colors.quarla.functional;

/** Plays the stories for newcomers, once there are some. */
export function WatchButton() {
  const stories = useSelector(({ party }: RootState) => party.partiesEnrollmentCampaignStories);
  const [isPlaying, play, stop] = useModal();
  if (stories.length === 0) return null;
  return (
    <>
      <RoundedButton
        size="button3"
        presentation="dynamic"
        backgroundColor={black_130}
        textColor={white}
        buttonText="Watch this"
        leftElement={<icons.PlayFilled width="100%" height="100%" color={white} />}
        onPress={play}
      />
      {isPlaying && <InfoVideos isOpen videos={stories} onModalClose={stop} />}
    </>
  );
}
