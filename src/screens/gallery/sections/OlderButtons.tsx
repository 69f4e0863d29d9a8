/*
 * Lays out the older button components by size, state, theme and direction. Nearly all of them
 * share one press handler, whose count appears in the note of the first group, so a press further
 * down can be checked there. Sizes and themes are read from the keys of buttonSizes and
 * buttonThemes and follow those tables without an edit here. The ButtonActive group stands apart,
 * with a choice of its own.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ButtonActive } from '@/components/buttons/ButtonActive';
import { ButtonChevron } from '@/components/buttons/ButtonChevron';
import { ButtonCircle } from '@/components/buttons/ButtonCircle';
import { ButtonClose } from '@/components/buttons/ButtonClose';
import { ButtonFloating } from '@/components/buttons/ButtonFloating';
import { ButtonSocialNetwork } from '@/components/buttons/ButtonSocialNetwork';
import { buttonSizes } from '@/components/buttons/buttonSizes';
import { buttonThemes } from '@/components/buttons/buttonThemes';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { Group, Specimen } from '../Specimens';

/**
 * Without "as const" both fields would widen to string and lose the exact names. The one object
 * serves as left, right and round icon alike.
 */
const heart = { type: 'FontAwesome', name: 'heart' } as const;

/**
 * The loading and disabled buttons get the same handler as the rest, so the count tells whether a
 * press on them gets through. Round buttons and chevrons have no title, which is why they carry an
 * accessibilityLabel. Theme names double as titles, and directions as captions.
 */
export function OlderButtons() {
  // Exactly one of the three is active: the start value is among the listed texts, and a press can
  // set just one of those. The texts are compared as they stand, so renaming "Weekly" in the list
  // means renaming it here.
  const [choice, setChoice] = useState('Weekly');
  const [presses, setPresses] = useState(0);
  // Counts from the latest state and not from the rendered number, so two presses before the next
  // render add 2 and not 1.
  const press = () => setPresses((count) => count + 1);
  return (
    <>
      <Group title="Button" note={`Sizes. Pressed ${presses} times`}>
        {(Object.keys(buttonSizes) as (keyof typeof buttonSizes)[]).map((name) => (
          <Button key={name} size={name} title={name} theme="primary3" onPress={press} />
        ))}
      </Group>
      <Group title="States">
        <Button title="Icon left" iconLeft={heart} onPress={press} />
        <Button title="Icons" iconLeft={heart} iconRight={heart} theme="green" onPress={press} />
        <Button
          title="Text beside its icon"
          iconLeft={heart}
          centerText={false}
          theme="blue"
          onPress={press}
        />
        <Button title="Outline" outline theme="purple" onPress={press} />
        <Button title="capitals" uppercase hasShadow theme="white" onPress={press} />
        <Button title="Loading" isLoading onPress={press} />
        <Button title="Disabled" disabled onPress={press} />
      </Group>
      <Group row title="Round">
        <Button isRound icon={heart} accessibilityLabel="Like" onPress={press} />
        <Button isRound icon={heart} isLoading accessibilityLabel="Like" onPress={press} />
        <Button isRound icon={heart} size="medium" theme="black" accessibilityLabel="Like" onPress={press} />
      </Group>
      <Group row title="Themes">
        {Object.keys(buttonThemes).map((name) => (
          <Button
            key={name}
            theme={name}
            title={name}
            size="round"
            widthAuto
            textStyle={typo.b5}
            onPress={press}
          />
        ))}
      </Group>
      <Group row title="ButtonChevron">
        {(['up', 'right', 'down', 'left'] as const).map((direction) => (
          <Specimen key={direction} label={direction}>
            <ButtonChevron direction={direction} accessibilityLabel={direction} onPress={press} />
            <ButtonChevron
              alt
              size="medium"
              direction={direction}
              accessibilityLabel={direction}
              onPress={press}
            />
          </Specimen>
        ))}
      </Group>
      <Group title="ButtonSocialNetwork">
        <ButtonSocialNetwork onPress={press} />
        <ButtonSocialNetwork type="google" onPress={press} />
        <ButtonSocialNetwork type="apple" onPress={press} />
      </Group>
      <Group row title="ButtonActive">
        {['Weekly', 'Monthly', 'Never'].map((text) => (
          <ButtonActive key={text} active={choice === text} onPress={() => setChoice(text)}>
            <Text style={typo.cb2}>{text}</Text>
          </ButtonActive>
        ))}
      </Group>
      <Group row title="ButtonClose and ButtonCircle">
        <ButtonClose onPress={press} />
        <ButtonCircle iconType="Feather" iconName="send" label="Send" onPress={press} />
        <ButtonCircle iconType="Feather" iconName="gift" size={60} label="Gift" onPress={press} />
      </Group>
      <Group title="ButtonFloating">
        <View style={styles.corner}>
          <ButtonFloating title="Help" size="medium" theme="primary3" onPress={press} />
        </View>
      </Group>
    </>
  );
}

/**
 * A React Native view is the frame for children placed absolutely, so a button that floats this
 * way is held to this box of 90 and not to the page. The grey makes the box's edges visible.
 */
const styles = StyleSheet.create({
  corner: { height: 90, borderRadius: size.fixed.small, backgroundColor: colors.black_500 },
});
