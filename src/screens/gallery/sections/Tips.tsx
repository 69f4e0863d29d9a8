/*
 * Shows tooltips, a collapsing panel and a carousel, each worked by a button or running by itself.
 * The two persistent tooltips and the panel are steered by boolean props from local state, whereas
 * the ephemeral tooltip is toggled through its ref. The store is provided around the whole
 * section.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Carousel } from '@/components/media/Carousel';
import { Collapse } from '@/components/panels/Collapse';
import { Text } from '@/components/primitives/Text';
import { EphemeralToolTip, type EphemeralToolTipHandle } from '@/components/tooltips/EphemeralToolTip';
import { PersistentTooltip } from '@/components/tooltips/PersistentTooltip';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { Group } from '../Specimens';

const { lightLavender, pale } = colors.pastel;

export function Tips() {
  // Filled once the tooltip has mounted; until then a press on "Show" does nothing.
  const tip = useRef<EphemeralToolTipHandle>(null);
  // Each persistent tooltip has its own flag, so both can be ready at once.
  const [light, setLight] = useState(false);
  const [dark, setDark] = useState(false);
  // Starts true, so the terms are folded away until the first press.
  const [collapsed, setCollapsed] = useState(true);

  // The light tooltip alone has a persistKey, under which its dismissal can be remembered. The
  // ephemeral one gets ready={false} for good, so that it waits for its button and isn't started
  // by the prop. In the carousel the background colour is also the key, so the three colours must
  // differ; the index counts from 0 and the label from 1, giving "Page 1" to "Page 3".
  return (
    <Provider store={store}>
      <Group row title="Tooltip" note="Touch outside, or choose not to see it again">
        <PersistentTooltip
          persistKey="galleryTip"
          ready={light}
          toggleTime={0}
          title="Pay any amount"
          popover="Type what the till shows. We find the cheapest way to pay it."
          buttonTitle="Watch how"
          buttonOnPress={() => {}}
        >
          <RoundedButton presentation="light" buttonText="Light" onPress={() => setLight(!light)} />
        </PersistentTooltip>
        <PersistentTooltip
          isDarkTheme
          ready={dark}
          toggleTime={0}
          popover="Your rate changes with the time of day."
          onPress={() => {}}
        >
          <RoundedButton presentation="light" buttonText="Dark" onPress={() => setDark(!dark)} />
        </PersistentTooltip>
      </Group>
      <Group row title="EphemeralToolTip">
        <EphemeralToolTip
          ref={tip}
          ready={false}
          offset={20}
          title="Your network"
          subtitle="Everybody whom you invite, and everybody whom they invite."
          iconType="Feather"
          iconName="users"
          buttonTitle="Invite"
          buttonOnPress={() => {}}
        >
          <RoundedButton
            presentation="light"
            buttonText="Show"
            onPress={() => tip.current?.toggleTooltip()}
          />
        </EphemeralToolTip>
      </Group>
      <Group title="Collapse">
        <RoundedButton presentation="light" buttonText="Terms" onPress={() => setCollapsed(!collapsed)} />
        <Collapse collapsed={collapsed} duration={150}>
          <Text style={typo.p4}>
            Gift cards do not expire. They can be used in shops and online, as often as there is money left.
          </Text>
        </Collapse>
      </Group>
      <Group title="Carousel">
        <Carousel bullets delay={2500}>
          {[lightLavender, pale, colors.green_500].map((backgroundColor, index) => (
            <View key={backgroundColor} style={[styles.slide, { backgroundColor }]}>
              <Text style={typo.h5}>{`Page ${index + 1}`}</Text>
            </View>
          ))}
        </Carousel>
      </Group>
    </Provider>
  );
}

/**
 * The slides hold one line of text, so the fixed height is what gives the carousel its size.
 */
const styles = StyleSheet.create({
  slide: { ...layout.center, height: 140, borderRadius: size.fixed.small },
});
