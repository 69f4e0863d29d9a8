/*
 * Plays the transaction animation for the type picked in a row of choices above it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimationTransactionType, TransactionAnimation } from '@/components/overlays/TransactionAnimation';
import { size } from '@/theme/size';
import { ChoiceRow } from '../ChoiceRow';

const types = Object.values(AnimationTransactionType);

/** What covers the screen while money moves. A withdrawal draws one of two by lot. */
export function MovingMoney() {
  // The type is also the key of TransactionAnimation, so another choice mounts a new one that
  // starts from its beginning instead of changing the running one halfway.
  const [type, setType] = useState<AnimationTransactionType>(AnimationTransactionType.DEPOSIT);
  return (
    <View style={styles.page}>
      <View style={styles.choice}>
        <ChoiceRow names={types} chosen={type} onChoose={setType} />
      </View>
      <View style={styles.stage}>
        <TransactionAnimation key={type} transactionType={type} rotateText="Completing your transaction" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  choice: { padding: size.fixed.regular },
  stage: { flex: 1 },
});
