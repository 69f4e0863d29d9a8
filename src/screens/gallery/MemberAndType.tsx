import { type ComponentType, useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { size } from '@/theme/size';
import { ChoiceRow } from './ChoiceRow';
import { signInAs } from './signInAs';

/** They differ in what they can pay with. */
const members = ['Ada', 'Ben', 'Hana', 'Ivo', 'Finn'];

/** A payment, tried out as one of several members and for one of several types of transaction. */
export function MemberAndType<Type extends string>({
  types,
  Payment,
}: {
  types: readonly [Type, ...Type[]];
  Payment: ComponentType<{ type: Type }>;
}) {
  const [member, setMember] = useState('');
  const [type, setType] = useState(types[0]);

  async function become(name: string) {
    setMember('');
    await signInAs(name);
    setMember(name);
  }
  useEffect(() => {
    void become('Ada');
  }, []);

  return (
    <ScrollView contentContainerStyle={styles.screen}>
      <ChoiceRow names={members} chosen={member} onChoose={(name) => void become(name)} />
      <ChoiceRow names={types} chosen={type} onChoose={setType} />
      {member !== '' && <Payment key={member + type} type={type} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { gap: size.fixed.small, padding: size.fixed.regular, paddingTop: 0 },
});
