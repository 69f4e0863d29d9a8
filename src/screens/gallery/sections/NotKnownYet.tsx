/*
 * Shows the placeholders for a figure, a row, a list and a picture. One flag decides whether the
 * figures are known: a timer sets it after three seconds and the button flips it, so the change
 * can be watched again. The row, list and picture placeholders do not depend on it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Figure, ListNotKnown, PictureNotKnown, RowNotKnown } from '@/components/notKnown/NotKnown';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';
import { Group } from '../Specimens';

const { black_100, white } = colors.quarla.functional;

/** What stands on a page until its data have come. */
export function NotKnownYet() {
  const [isKnown, setIsKnown] = useState(false);
  // The empty dependency list starts the timer once, on mounting. The cleanup cancels it, so that
  // leaving early sets no state afterwards. If the button has already made the figures known,
  // setting true again changes nothing.
  useEffect(() => {
    const coming = setTimeout(() => setIsKnown(true), 3000);
    return () => clearTimeout(coming);
  }, []);
  // Undefined stands for "not known" and is passed to Figure as it is. Both balances read this one
  // value and so change together.
  const balance = isKnown ? '$183.95' : undefined;
  return (
    <>
      <Group title="A figure" note="Nothing moves when it comes">
        <RoundedButton
          presentation="light"
          buttonText={isKnown ? 'Forget it' : 'Let it come'}
          onPress={() => setIsKnown(!isKnown)}
        />
        <View>
          <Text style={typo.p4}>Zelto Balance</Text>
          <Figure style={typo.h2} width={150} text={balance} />
          <Text style={typo.p4}>Ready to spend</Text>
        </View>
        <View style={styles.sentence}>
          <Text style={typo.title4}>You have </Text>
          <Figure style={typo.title4} width={16} text={isKnown ? '3' : undefined} />
          <Text style={typo.title4}> boosts</Text>
        </View>
        <View style={styles.dark}>
          <Figure style={{ ...typo.h5, color: white }} width={110} text={balance} />
        </View>
      </Group>
      <Group title="A row" isWide>
        <RowNotKnown />
      </Group>
      <Group title="A list" isWide>
        <ListNotKnown rows={3} title />
      </Group>
      <Group title="A picture">
        <PictureNotKnown height={120} />
      </Group>
    </>
  );
}

const styles = StyleSheet.create({
  sentence: { ...layout.row.init, ...layout.row.vCenter },
  dark: { padding: 20, borderRadius: 15, backgroundColor: black_100 },
});
