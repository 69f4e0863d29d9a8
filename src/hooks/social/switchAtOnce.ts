import { haptics } from '@/platform/haptics';
import { type Change, changeAtOnce, type Ending } from '../generic/change';

/** A follow or a like: the phone answers the tap, and a refusal. */
export async function switchAtOnce(wanted: Change<boolean>): Promise<Ending> {
  const end = changeAtOnce({
    ...wanted,
    show(isOn) {
      wanted.show(isOn);
      if (isOn === wanted.to) haptics.success();
      else haptics.failure();
    },
  });
  return (await end).ending;
}
