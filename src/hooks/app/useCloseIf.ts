import { useEffect } from 'react';
import { useIsFocused, useNavigation } from './navigationHooks';

/** Closes a page that has nothing to show; one that another page covers, once the member comes back to it. */
export function useCloseIf(isEmpty: boolean): void {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  useEffect(() => {
    // What has emptied the page may have closed it already.
    if (isEmpty && isFocused && navigation.isFocused()) navigation.goBack();
  }, [isEmpty, isFocused]);
}
