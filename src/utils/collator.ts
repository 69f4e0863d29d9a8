import { deviceInfo } from '@/platform/deviceInfo';

let localeOrder: Intl.Collator | undefined;

/** Orders the names of contacts. Android's is a plain order, in which upper case comes before lower case. */
export function collator(one: string, other: string): number {
  if (deviceInfo.os === 'ios') {
    localeOrder ??= new Intl.Collator(['en-US', 'zh-CN']);
    return localeOrder.compare(one, other);
  }
  if (one.toLowerCase() === other.toLowerCase()) return 0;
  return one < other ? -1 : 1;
}
