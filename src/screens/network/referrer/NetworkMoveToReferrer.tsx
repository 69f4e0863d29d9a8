import { useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { PasteValue } from '@/components/inputs/PasteValue';
import { PageFooter } from '@/components/page/PageFooter';
import { size } from '@/theme/size';
import { IS_IOS } from '@/utils/device';
import { networkScreenConstants } from '../lists/networkScreenConstants';
import { useMoveToReferrer } from './useMoveToReferrer';

/** For members who signed up without a refer code: they can still join somebody's network. */
export function NetworkMoveToReferrer() {
  const [code, setCode] = useState('');
  const { move, isBusy } = useMoveToReferrer();
  return (
    <KeyboardAvoidingView
      behavior={IS_IOS ? 'padding' : 'height'}
      keyboardVerticalOffset={150}
      style={styles.page}
    >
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
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: {
    paddingHorizontal: networkScreenConstants.contentHorizontalPadding,
    paddingVertical: size.fixed.large,
  },
});
