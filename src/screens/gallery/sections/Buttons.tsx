/*
 * Displays the button components in their looks, sizes and states, grouped by component. Nearly
 * all of them share one press handler, which raises a counter shown in the note of the first
 * group, so a press anywhere on the screen can be checked there. The rows of sizes are read from
 * the kitSizes tables, while the looks come from a list kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CircleButton } from '@/components/buttons/CircleButton';
import { kitSizes } from '@/components/buttons/kitSizes';
import { LabelButton } from '@/components/buttons/LabelButton';
import { MoneyButton } from '@/components/buttons/MoneyButton';
import { RoundedButton, type RoundedButtonProps } from '@/components/buttons/RoundedButton';
import { StepperButton } from '@/components/buttons/StepperButton';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { Group, Specimen } from '../Specimens';

const { black_100, powder, white } = colors.quarla.functional;

/**
 * The const assertion keeps each entry as a literal type. Without it the array would widen to
 * string[], and an entry could no longer be passed to a presentation prop that accepts only
 * certain names. Each entry also serves as the React key and the label, so it must be unique.
 */
const presentations = [
  'gradient',
  'gradient-horizontal',
  'gradient-border',
  'gradient-border-horizontal',
  'dynamic',
  'heavy',
  'subtle',
  'light',
  'light-no-border',
] as const;

/**
 * The size prop is optional, so its type includes undefined; NonNullable strips that and leaves
 * the names alone.
 */
type Size = NonNullable<RoundedButtonProps['size']>;
/**
 * Object.keys is typed as string[], hence the cast. The compiler takes it on trust: a key in the
 * table that the size prop does not know would not be reported here. A size added to the table
 * gets its own specimen without a change to this screen, in the order of the table's keys.
 */
const roundedSizes = Object.keys(kitSizes.RoundedButton) as Size[];
/**
 * Here the names come from the table's own keys instead of the button's props, so the type follows
 * the table by itself.
 */
const circleSizes = Object.keys(kitSizes.CircleButton) as (keyof typeof kitSizes.CircleButton)[];

/**
 * Handler for the disabled stepper, which therefore cannot add to the counter even if it were
 * called.
 */
const nothing = () => {};

/**
 * Builds a new element at each call, so several buttons can have their own arrow. It is a plain
 * function and not a component, which is why it is called as arrow() in the props; without an
 * argument the icon is drawn in black_100.
 */
const arrow = (color: string = black_100) => <Icon type="Zelto" name="ArrowRight" size={18} color={color} />;

export function Buttons() {
  // Lives in the outer component because groups far apart feed it; a change renders the whole
  // screen again.
  const [presses, setPresses] = useState(0);
  // The updater form counts from the latest value, not from the one this render saw. Two presses
  // handled before the next render therefore raise 3 to 5, where setPresses(presses + 1) would
  // stop at 4.
  const press = () => setPresses((count) => count + 1);
  // The first group varies only the presentation and keeps theme, background and text equal, so
  // differences between its specimens come from the look. The disabled and loading buttons under
  // States still receive press, which makes the counter tell whether such a button lets a press
  // through. In the circle group each size yields five buttons under one label. The inactive
  // stepper is given no handler at all.
  return (
    <>
      <Group title="RoundedButton" note={`Looks. Pressed ${presses} times`}>
        <View style={styles.grid}>
          {presentations.map((presentation) => (
            <Specimen key={presentation} label={presentation}>
              <RoundedButton
                presentation={presentation}
                theme="multi2"
                backgroundColor={powder}
                buttonText="Move money"
                onPress={press}
              />
            </Specimen>
          ))}
        </View>
      </Group>
      <Group row title="Sizes">
        {roundedSizes.map((name) => (
          <Specimen key={name} label={name}>
            <RoundedButton
              size={name}
              presentation="heavy"
              buttonText="Continue"
              rightElement={<Icon type="Zelto" name="ArrowRight" size={14} color={white} />}
              onPress={press}
            />
          </Specimen>
        ))}
      </Group>
      <Group title="States">
        <RoundedButton size="button1" isFullWidth theme="multi1" buttonText="Continue" onPress={press} />
        <RoundedButton
          size="button1"
          isFullWidth
          presentation="heavy"
          buttonText="Continue"
          disabled
          onPress={press}
        />
        <RoundedButton
          size="button1"
          isFullWidth
          theme="dual6"
          buttonText="Continue"
          loading
          onPress={press}
        />
        <RoundedButton
          size="button1"
          isFullWidth
          theme="dual3"
          buttonText="Continue"
          fullLoading
          onPress={press}
        />
        <RoundedButton
          size="button1"
          isFullWidth
          presentation="heavy"
          buttonText="Continue"
          fullLoading
          spinnerColor={white}
          onPress={press}
        />
        <RoundedButton
          size="button1"
          isFullWidth
          presentation="gradient-border-horizontal"
          theme="multi11"
          buttonText="A label much too long for the width of a phone"
          leftElement={arrow()}
          onPress={press}
        />
      </Group>
      <Group row title="CircleButton" note="Plain, filled, in a theme, with a thin rim, disabled">
        {circleSizes.map((name) => (
          <Specimen key={name} label={name}>
            <CircleButton size={name} onPress={press} />
            <CircleButton size={name} hasBackground onPress={press} />
            <CircleButton size={name} theme="multi2" onPress={press} />
            <CircleButton size={name} theme="multi1" hasThinBorder borderColor={white} onPress={press} />
            <CircleButton size={name} theme="multi2" disabled onPress={press} />
          </Specimen>
        ))}
      </Group>
      <Group row title="MoneyButton">
        <Specimen label="25">
          <MoneyButton amount={25} onPress={press} />
        </Specimen>
        <Specimen label="1234.5">
          <MoneyButton amount={1234.5} onPress={press} />
        </Specimen>
        <Specimen label="no ring">
          <MoneyButton amount={0} hasBorder={false} onPress={press} />
        </Specimen>
        <Specimen label="no amount">
          <MoneyButton onPress={press} />
        </Specimen>
      </Group>
      <Group title="LabelButton">
        <LabelButton
          isFullWidth
          presentation="light"
          leftElement={<Icon type="Zelto" name="DebitCard" size={18} />}
          rightElement={<Text style={typo.label3}>2.5%</Text>}
          onPress={press}
          style={styles.inset}
        >
          <Text style={typo.title5}>Everyday Checking</Text>
        </LabelButton>
        <LabelButton
          isFullWidth
          theme="multi2"
          buttonText="Continue"
          rightElement={arrow()}
          onPress={press}
        />
        <LabelButton isFullWidth presentation="heavy" buttonText="Continue" loading onPress={press} />
        <LabelButton
          isFullWidth
          presentation="gradient-border"
          theme="multi1"
          buttonText="Continue"
          disabled
          onPress={press}
        />
      </Group>
      <Group row title="StepperButton">
        <Specimen label="0 %">
          <StepperButton icon={arrow()} onPress={press} accessibilityLabel="Next" />
        </Specimen>
        <Specimen label="25 %">
          <StepperButton
            icon={arrow()}
            percent={25}
            buttonTheme="simple3"
            onPress={press}
            accessibilityLabel="Next"
          />
        </Specimen>
        <Specimen label="60 %">
          <StepperButton
            icon={arrow()}
            percent={60}
            buttonTheme="multi2"
            progressTheme="multi2"
            onPress={press}
            accessibilityLabel="Next"
          />
        </Specimen>
        <Specimen label="inactive">
          <StepperButton
            icon={arrow()}
            percent={80}
            buttonTheme="multi1"
            inactive
            accessibilityLabel="Next"
          />
        </Specimen>
        <Specimen label="disabled">
          <StepperButton icon={arrow()} percent={100} disabled onPress={nothing} accessibilityLabel="Next" />
        </Specimen>
      </Group>
    </>
  );
}

/**
 * The grid wraps, so the looks flow onto further rows when the width runs out.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: size.fixed.small },
  inset: { paddingLeft: size.fixed.small },
});
