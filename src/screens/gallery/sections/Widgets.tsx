/*
 * Lays out the small widgets of the app in groups, with just enough state to make them respond.
 * The selected tab, the active tags and the member count live in this component and flow down as
 * props. The overlay loader is driven through a ref instead, with a start and a timed stop. Other
 * widgets get constant props or empty handlers.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Icon } from '@/components/icons/Icon';
import { PayTabBar } from '@/components/merchants/PayTabBar';
import { Text } from '@/components/primitives/Text';
import { BubbleFloating } from '@/components/widgets/BubbleFloating';
import { ButtonLink } from '@/components/widgets/ButtonLink';
import { CountDownTimer } from '@/components/widgets/CountDownTimer';
import { DropDown } from '@/components/widgets/DropDown';
import { LegendLabel } from '@/components/widgets/LegendLabel';
import { MessageBox } from '@/components/widgets/MessageBox';
import { Note } from '@/components/widgets/Note';
import { OverlayLoader, type OverlayLoaderHandle } from '@/components/widgets/OverlayLoader';
import { QuotedText } from '@/components/widgets/QuotedText';
import { ShadowIcon } from '@/components/widgets/ShadowIcon';
import { SortableDots } from '@/components/widgets/SortableDots';
import { SupportChatWithUs } from '@/components/widgets/SupportChatWithUs';
import { TabNavbar } from '@/components/widgets/TabNavbar';
import { TabSwitchGroup } from '@/components/widgets/TabSwitchGroup';
import { Tag } from '@/components/widgets/Tag';
import { Ticker } from '@/components/widgets/Ticker';
import { Title } from '@/components/widgets/Title';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { DAY_MS } from '@/utils/dates';
import { Group } from '../Specimens';

/**
 * The keys are what the tab state holds, so its initial value 'all' has to be one of them; the
 * titles can change freely.
 */
const tabs = [
  { key: 'all', title: 'All' },
  { key: 'earned', title: 'Earned' },
  { key: 'spent', title: 'Spent' },
];

export function Widgets() {
  // TabNavbar hands the pressed tab to the setter directly. PayTabBar and TabSwitchGroup are given
  // no selection from here.
  const [tab, setTab] = useState('all');
  // Names of the active tags. 'Food' is among the tags rendered below, so one of them starts out
  // active.
  const [tags, setTags] = useState(['Food']);
  // Kept as a number and formatted only for the ticker: 1234 is shown as "1,234", and a press on
  // "+10,000" makes it "11,234". The fixed 'en-US' locale keeps the commas the same on every
  // device.
  const [members, setMembers] = useState(1234);
  // Two days and three hours from the first render, 51 hours in all. The initialiser function runs
  // once; computing the date in the body would push the target forward at each render, and the
  // countdowns would never get nearer to zero.
  const [partyStart] = useState(() => Date.now() + 2 * DAY_MS + 3 * 3600 * 1000);
  const loader = useRef<OverlayLoaderHandle>(null);
  // Builds a new array either way, so React sees a change. From ['Food'], toggling 'Travel' gives
  // ['Food', 'Travel'], and toggling 'Food' then leaves ['Travel']. The updater form works from
  // the latest list even when two presses fall into one render.
  const toggle = (name: string) =>
    setTags((on) => (on.includes(name) ? on.filter((other) => other !== name) : [...on, name]));
  // The ref is read again when the timer fires, so if the section has unmounted by then the
  // optional call is skipped. Pressing twice would set two timers, and the first would end the
  // loader.
  const load = () => {
    loader.current?.start();
    setTimeout(() => loader.current?.stop(), 1500);
  };

  // Both countdowns share one target, so they differ only in their display settings. The loader
  // sits next to its button inside the "covered" box, as it is meant to cover that box and not the
  // screen.
  return (
    <>
      <Group title="CountDownTimer">
        <CountDownTimer
          targetDate={partyStart}
          textToPrepend="Starts in "
          displayControls={{ displayOneDay: false }}
        />
        <CountDownTimer
          targetDate={partyStart}
          textStyle={typo.h5}
          displayControls={{
            displayOneDay: false,
            displayActiveUnitsOnly: true,
            textAfterDays: 'd ',
            textAfterHours: 'h ',
            textAfterMinutes: 'm ',
            textAfterSeconds: 's',
          }}
        />
      </Group>
      <Group title="Ticker">
        <Ticker number={members.toLocaleString('en-US')} />
        <View style={styles.row}>
          <RoundedButton presentation="light" buttonText="+1" onPress={() => setMembers(members + 1)} />
          <RoundedButton
            presentation="light"
            buttonText="+10,000"
            onPress={() => setMembers(members + 10000)}
          />
        </View>
      </Group>
      <Group title="Tabs and tags">
        <TabNavbar routes={tabs} activeTab={tab} onPress={setTab} activeLabelTheme="primary3" />
        <PayTabBar />
        <TabSwitchGroup
          options={[
            { label: 'Active', value: 'ACTIVE' },
            { label: 'Inactive', value: 'INACTIVE' },
          ]}
        />
        <View style={styles.row}>
          {['Food', 'Travel', 'Home'].map((name) => (
            <Tag key={name} name={name} isActive={tags.includes(name)} onPress={() => toggle(name)} />
          ))}
        </View>
      </Group>
      <Group title="Notes">
        <Note title="Almost there" description="Buy one more gift card to finish this challenge." />
        <Note theme="yellow" title="Yellow" />
        <MessageBox>
          <Text style={typo.p4}>Choose a backup, in case your bank declines a payment.</Text>
        </MessageBox>
        <MessageBox theme="success">
          <Text style={typo.p4}>Your card is verified.</Text>
        </MessageBox>
        <QuotedText text="Three friends joined in one evening." />
      </Group>
      <Group row title="Small things">
        <View style={styles.icon}>
          <Icon type="Feather" name="bell" size={24} />
          <BubbleFloating count={120} borderWidth={2} />
        </View>
        <DropDown title="This month" iconRight={{ type: 'Feather', name: 'chevron-down' }} />
        <ButtonLink title="Pay now" onPress={() => {}} />
        <LegendLabel title="Your network" value={12} />
        <ShadowIcon />
        <SortableDots onPress={() => {}} />
        {(['normal', 'small'] as const).map((name) => (
          <Title key={name} size={name}>
            {name}
          </Title>
        ))}
      </Group>
      <Group title="OverlayLoader">
        <View style={styles.covered}>
          <RoundedButton presentation="heavy" buttonText="Cover this box for a moment" onPress={load} />
          <OverlayLoader ref={loader} />
        </View>
      </Group>
      <Group title="SupportChatWithUs">
        <SupportChatWithUs hasMerchantButton />
      </Group>
    </>
  );
}

/**
 * The icon box is 40 points high for a glyph of 24, and its content is pushed to the bottom, which
 * leaves 16 points above for the count bubble.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: size.fixed.extraSmall },
  covered: { padding: size.fixed.large, backgroundColor: colors.pastel.pale },
  icon: { width: 40, height: 40, justifyContent: 'flex-end' },
});
