import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { LiveRegion } from '@/components/primitives/LiveRegion';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** In place of the amount, once the party has ended or was paused. Its own page tells how it went, or when it goes on. */
export function NoLongerOnSale({ party }: { party: PurchasePartyRecord }) {
  const navigation = useNavigation();
  const text = party.is_paused ? 'Party has been paused' : 'This party is over.';
  return (
    <View style={styles.middle}>
      <LiveRegion says={text}>
        <Text center style={typo.p1}>
          {text}
        </Text>
      </LiveRegion>
      <RoundedButton
        isFullWidth
        size="button1"
        presentation="light"
        buttonText={party.is_paused ? 'Back to the party' : 'View party recap'}
        onPress={() => navigation.navigate('Party', { partyId: party.exclusive_rate_id })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center', gap: size.fixed.regular, padding: size.fixed.regular },
});
