/*
 * Holds back its children until the store says that the wallet is loaded, and starts the loading
 * itself when its page has focus. The store's flag alone lets the children in; the local state
 * only tells a running attempt from a failed one.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { Loader } from '@/components/panels/Loader';
import { useIsFocused } from '@/hooks/app/navigationHooks';
import { usePaymentMethods } from '@/hooks/funding/usePaymentMethods';
import type { RootState } from '@/store/store';
import { size } from '@/theme/size';

/** Nobody with two banks is told that there are none: what stands in here waits until the wallet is known. */
export function LoadedWallet({ children }: { children?: ReactNode }) {
  const isLoaded = useSelector(({ payment }: RootState) => payment.walletLoaded);
  const isFocused = useIsFocused();
  const { getPaymentMethods } = usePaymentMethods();
  const [hasFailed, setHasFailed] = useState(false);

  // Clearing the failure first brings the loading state back during a retry. A falsy answer counts
  // as a failure.
  async function load() {
    setHasFailed(false);
    setHasFailed(!(await getPaymentMethods()));
  }
  // Only a change of focus runs this again, so a failed load is not repeated in a loop, but coming
  // back to the page tries once more.
  useEffect(() => {
    if (isFocused && !isLoaded) void load();
  }, [isFocused]);

  if (isLoaded) return children;
  return (
    <Loader loading={!hasFailed} onRetry={() => void load()} applyDefaultStyle={false} style={styles.loader}>
      <NotLoaded onRetry={() => void load()} />
    </Loader>
  );
}

const styles = StyleSheet.create({ loader: { alignItems: 'center', padding: size.fixed.regular } });
