/*
 * Lays out sample panels in titled groups, so that spinners, loaders, a jumbotron, checklists, a
 * notice and an article card can be seen with fixed content. The samples take literal props, and
 * the one piece of state is whether the notice is open. A button sets that flag, the notice reads
 * it through its visible prop, and its close callback clears it again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { CardArticle } from '@/components/panels/CardArticle';
import { CardCheckList } from '@/components/panels/CardCheckList';
import { Jumbotron } from '@/components/panels/Jumbotron';
import { Loader } from '@/components/panels/Loader';
import { ModalNotice } from '@/components/panels/ModalNotice';
import { PinLoader } from '@/components/panels/PinLoader';
import { Spinner, type SpinnerType } from '@/components/panels/Spinner';
import { Text } from '@/components/primitives/Text';
import { typo } from '@/theme/typo';
import { Group, Specimen } from '../Specimens';

/**
 * Each name serves as the React key, the label and the type passed to two spinners, one at the
 * default size and one at 14. A name may therefore appear only once in the list.
 */
const spinners: SpinnerType[] = ['ThreeBounce', 'Wave', 'Circle', 'Arc', 'ArcAlt', 'Pulse'];

export function Panels() {
  // The notice doesn't close itself by changing this flag; it calls close, and the parent sets
  // false. Dropping that callback would leave visible at true, and a later press on the button
  // would then change nothing.
  const [notice, setNotice] = useState(false);
  return (
    <>
      <Group row title="Spinner">
        {spinners.map((type) => (
          <Specimen key={type} label={type}>
            <Spinner type={type} />
            <Spinner type={type} size={14} />
          </Specimen>
        ))}
      </Group>
      <Group title="Loader">
        <View style={styles.room}>
          <Loader title="Linking your bank" text="This takes a moment" type="ArcAlt" size={40} />
        </View>
        <Loader loading={false} hasError />
        <PinLoader />
      </Group>
      <Group title="Jumbotron">
        <Jumbotron theme="pale" showDragLine>
          <Text style={typo.h6}>$25 gift card</Text>
          <Text style={[typo.p4, styles.end]}>Show this code at the till</Text>
        </Jumbotron>
      </Group>
      <Group title="CardCheckList">
        <CardCheckList title="Get started" checklist={[{ checked: false, text: 'Link a bank' }]} />
        <CardCheckList
          title="Get started"
          checklist={[
            { checked: true, text: 'Link a bank' },
            { checked: false, text: 'Buy your first gift card and earn cashback on every purchase after it' },
          ]}
        />
      </Group>
      <Group title="ModalNotice and CardArticle">
        <RoundedButton buttonText="Open the notice" presentation="light" onPress={() => setNotice(true)} />
        <ModalNotice
          visible={notice}
          text="Show the card at the till before you pay. It can be used once."
          close={() => setNotice(false)}
        />
        <CardArticle
          title="How to earn vouchers"
          subtitle="Three ways that work every week"
          thumbnail={require('../../../../assets/shop/vouchers.jpg')}
          renderContent={<Text style={typo.p3}>Invite a friend, pay with a gift card, or join a party.</Text>}
        />
      </Group>
    </>
  );
}

/**
 * The fixed height of 150 bounds the first loader, the one with a title and text. The padding
 * under the last line of the jumbotron belongs to the text and not to the panel.
 */
const styles = StyleSheet.create({
  room: { height: 150 },
  end: { paddingBottom: 20 },
});
