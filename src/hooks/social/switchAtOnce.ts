import { haptics } from '@/platform/haptics';
import { type Change, changeAtOnce, type Ending } from '../generic/change';

/** A follow or a like: the phone answers the tap, and a refusal. */
export async function switchAtOnce(wanted: Change<boolean>): Promise<Ending> {
  // What is found out later comes without a tap.
  let isAnswering = true;
  const { ending } = await changeAtOnce({
    ...wanted,
    isSentLater: true,
    show(isOn) {
      wanted.show(isOn);
      if (!isAnswering) return;
      if (isOn === wanted.to) haptics.success();
      else haptics.failure();
    },
  });
  isAnswering = false;
  return ending;
}
