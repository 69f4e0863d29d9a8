/*
 * Takes a refer code and submits it to join the network of its owner. PasteValue writes the code
 * into state, the footer button hands it to move from useMoveToReferrer, and isBusy from the same
 * hook shows on the button until the attempt ends.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { PasteValue } from '@/components/inputs/PasteValue';
import { PageFooter } from '@/components/page/PageFooter';
import { size } from '@/theme/size';
import { networkScreenConstants } from '../lists/networkScreenConstants';
import { useMoveToReferrer } from './useMoveToReferrer';

/** For members who signed up without a refer code: they can still join somebody's network. */
export function NetworkMoveToReferrer() {
  // While this is empty the button is disabled, so move is not called from here without a code.
  const [code, setCode] = useState('');
  const { move, isBusy } = useMoveToReferrer();
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <PasteValue onChange={setCode} />
      </ScrollView>
      <PageFooter>
        <Button
          title="Submit refer code"
          disabled={!code}
          isLoading={isBusy}
          onPress={() => void move(code)}
        />
      </PageFooter>
    </>
  );
}

const styles = StyleSheet.create({
  content: {
    paddingHorizontal: networkScreenConstants.contentHorizontalPadding,
    paddingVertical: size.fixed.large,
  },
});
