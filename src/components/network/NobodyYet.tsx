import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { RoundedButton } from '../buttons/RoundedButton';
import { Text } from '../primitives/Text';

/** In place of a list of the network while there is nobody in it, with the way to change that. */
export function NobodyYet() {
  const { navigate } = useNavigation();
  return (
    <View style={styles.notice}>
      <Text center style={typo.cardBody1}>
        No one in your network yet
      </Text>
      <RoundedButton
        presentation="heavy"
        size="button3"
        buttonText="Invite friends"
        onPress={() => navigate('Invite')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: size.fixed.small, padding: size.fixed.regular },
});
