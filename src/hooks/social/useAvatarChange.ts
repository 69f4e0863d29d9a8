import { useState } from 'react';
import { memberRequest } from '@/api/memberRequest';
import { parseError } from '@/api/parseError';
import { currentSession } from '@/api/sessionState';
import { tellCouldNot } from '@/api/tellFailure';
import { ClientError } from '@/errors';
import { picturePicker } from '@/platform/picturePicker';
import type { PickedPicture, PictureArea } from '@/platform/picturePicker/types';
import { store } from '@/store/store';
import { useOneAtATime } from '../generic/useOneAtATime';

const SIDE = 500;

/** Lets the page show which part of a picture to take. */
export interface Cropping {
  picture: PickedPicture;
  onDone: (area: PictureArea) => void;
  onCancel: () => void;
  isBusy: boolean;
}

async function upload(picture: PickedPicture, area: PictureArea): Promise<string> {
  const { accountId } = store.getState().accountSeats.account;
  const file = await picturePicker.cut(picture, area, SIDE, `${accountId}:${Date.now()}`);
  const body = new FormData();
  body.append('file', file);
  const answer = await memberRequest<{ serving_url: string }>('/upload/image', { method: 'POST', body });
  if (!answer) throw new ClientError('The picture has no address');
  return answer.serving_url;
}

/**
 * Changes the member's picture. Choosing one takes its time: once another member has signed in, nothing is uploaded, since
 * it would become theirs.
 */
export function useAvatarChange(save: (changes: { avatarUrl: string }) => Promise<unknown>) {
  const [cropping, setCropping] = useState<Cropping>();
  const [, changeAlone] = useOneAtATime();

  async function change(): Promise<void> {
    const session = currentSession();
    const picture = await picturePicker.pick().catch((error) => {
      parseError(error, { loggerDetails: { fileName: 'useUpdateSocialUser', functionName: 'pickPicture' } });
      tellCouldNot(error, 'read that picture');
      return null;
    });
    if (!picture || session !== currentSession()) return;
    const area = await new Promise<PictureArea | undefined>((resolve) =>
      setCropping({ picture, onDone: resolve, onCancel: () => resolve(undefined), isBusy: false }),
    );
    try {
      if (!area || session !== currentSession()) return;
      setCropping((shown) => shown && { ...shown, isBusy: true });
      await save({ avatarUrl: await upload(picture, area) });
    } catch (error) {
      parseError(error, {
        loggerDetails: { fileName: 'useUpdateSocialUser', functionName: 'updateUserAvatar' },
      });
      tellCouldNot(error, 'save your picture');
    } finally {
      setCropping(undefined);
    }
  }

  // Asked twice, an iPhone forgets whom to hand the picture to.
  return { updateUserAvatar: () => changeAlone(change), cropping };
}
