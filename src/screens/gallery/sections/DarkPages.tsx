/*
 * Gathers shared components in one scrolling dark page, so that their look on that ground can be
 * judged together. DarkPages hands DarkSection to WithRoutes, and DarkSection stacks the parts
 * below a fixed header. The samples run on literal data and mostly share a handler that does
 * nothing. Sheets is the exception: it keeps state, which decides which bottom sheet is open.
 * Pictures are loaded from the API host, so they need a reachable server.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { SocialAvatar } from '@/components/avatars/SocialAvatar';
import { StackingAvatars } from '@/components/avatars/StackingAvatars';
import { Thumbnail } from '@/components/avatars/Thumbnail';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { AddBannerCard } from '@/components/cards/AddBannerCard';
import { BannerCard } from '@/components/cards/BannerCard';
import { Divider } from '@/components/dividers/Divider';
import { PageDivider } from '@/components/dividers/PageDivider';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { PlaceholderGraidnet } from '@/components/gradients/PlaceholderGraidnet';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { PageHeader } from '@/components/headers/PageHeader';
import { Icon } from '@/components/icons/Icon';
import { SearchInput } from '@/components/inputs/SearchInput';
import { TextInput } from '@/components/inputs/TextInput';
import { Label } from '@/components/labels/Label';
import { EmptyBox } from '@/components/lists/EmptyBox';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { DarkPage } from '@/components/page/DarkPage';
import { Loader } from '@/components/panels/Loader';
import { Card } from '@/components/primitives/Card';
import { TabView } from '@/components/primitives/TabView';
import { Text } from '@/components/primitives/Text';
import { Marquee } from '@/components/widgets/Marquee';
import { Note } from '@/components/widgets/Note';
import { TabNavbar } from '@/components/widgets/TabNavbar';
import { TabSwitchGroup } from '@/components/widgets/TabSwitchGroup';
import { settings } from '@/constants/settings';
import { colors } from '@/theme/colors';
import type { GroundName } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { WithRoutes } from '../WithRoutes';

/**
 * These names serve as text colours and as grounds: black_120 fills the panels, for example, while
 * black_300 colours the captions.
 */
const { black_100, black_120, black_130, black_200, black_250, black_300, black_350, powder, red, white } =
  colors.quarla.functional;

/**
 * Shared handler for samples whose press should have no effect. It gives them an onPress without
 * navigation or a state change.
 */
const press = () => {};

/**
 * Builds a picture address from a bare file name: face('noa') ends in /sandbox/faces/noa.jpg. The
 * name is not encoded, so it must already be fit for a URL.
 */
const face = (name: string) => `${settings.apiHost}/sandbox/faces/${name}.jpg`;

/**
 * Pairs of a text colour and the caption drawn in it. Basics uses the colour as the React key, so
 * two entries must not share a value. The const assertion keeps each entry a pair, which lets the
 * destructuring there give both halves their own type.
 */
const texts = [
  [white, 'white: Titles'],
  [black_350, 'black_350: What stands under them'],
  [black_300, 'black_300: What stands under them'],
  [black_250, 'black_250: The darkest for small print'],
  [black_200, 'black_200: For symbols only'],
] as const;

/**
 * A titled block of samples. The header role lets screen readers announce the title as a heading,
 * and the gap in styles.part spaces the children, so samples need no margins of their own.
 */
function Part({ title, children }: { title: string; children: React.ReactNode }) {
  return (
    <View style={styles.part}>
      <Text accessibilityRole="header" style={typo.h8}>
        {title}
      </Text>
      {children}
    </View>
  );
}

/**
 * One list feeds three tab components, so each label is copied into the four fields they may read:
 * 'Going' becomes label, value, key and title alike. The activeTab given to TabNavbar has to stay
 * equal to one of these labels, or no tab would match it.
 */
const tabs = ['Going', 'Watching'].map((label) => ({ label, value: label, key: label, title: label }));

/**
 * Buttons, fields and tabs in their variants. The two loading buttons get no onPress, while the
 * disabled one does, so it shows that state with a handler present. The fields have no value prop
 * and keep their own text. TabView draws null for its scenes because just its bar is of interest
 * here, and styles.tabs stops it from growing to fill the space.
 */
function Controls() {
  return (
    <>
      <Part title="Buttons">
        <RoundedButton
          isFullWidth
          size="button1"
          presentation="accent"
          buttonText="Earn now"
          onPress={press}
        />
        <RoundedButton
          isFullWidth
          size="button1"
          presentation="accent-border"
          buttonText="Going"
          rightElement={<Icon type="Zelto" name="Check" size={14} color={powder} />}
          onPress={press}
        />
        <RoundedButton
          isFullWidth
          size="button1"
          theme="multi12"
          presentation="gradient-horizontal"
          buttonText="RSVP"
          onPress={press}
        />
        <View style={styles.row}>
          <RoundedButton presentation="subtle" buttonText="See all" onPress={press} />
          <RoundedButton presentation="light" buttonText="Follow" onPress={press} />
          <RoundedButton presentation="plain" buttonText="Dismiss" onPress={press} />
        </View>
        <View style={styles.row}>
          <RoundedButton presentation="accent" buttonText="Sending" loading />
          <RoundedButton presentation="subtle" buttonText="Sending" loading />
          <RoundedButton presentation="accent" buttonText="Full" disabled onPress={press} />
        </View>
      </Part>
      <Part title="Fields">
        <TextInput placeholder="Name your party" />
        <TextInput defaultValue="Coffee for everyone" />
        <SearchInput lazy autoFocus={false} placeholder="Search members" />
      </Part>
      <Part title="Tabs">
        <TabSwitchGroup options={tabs} />
        <TabNavbar
          routes={tabs}
          activeTab="Going"
          onPress={press}
          activeLabelTheme="grayDark"
          hasShadow={false}
        />
        <TabView routes={tabs} renderScene={() => null} style={styles.tabs} />
      </Part>
    </>
  );
}

/**
 * Panels with a filled, an inviting, a plain and a coloured look, placed under one another for
 * comparison. The plain Card sets no background here, so what it shows on this ground comes from
 * Card itself.
 */
function Banners() {
  return (
    <Part title="Banners and boxes">
      <BannerCard
        theme="multi12"
        title="Pre-party checklist"
        subtitle="Two things left"
        heroImage={<Icon type="Feather" name="check-square" size={20} />}
        onPress={press}
      />
      <AddBannerCard title="Follow a merchant" subTitle="Hear of their parties first" onPress={press} />
      <Card borderRadius={15}>
        <Text style={typo.title4}>Your share of the fun</Text>
        <Text textColor={black_300} style={typo.cardBody3}>
          A card is a panel of the page that it lies on.
        </Text>
      </Card>
      <Note theme="yellow" title="Bonus tonight" description="A note keeps its own paper." />
    </Part>
  );
}

/**
 * What stands in for a list that has no rows: empty with text alone, empty with a button as its
 * child, failed to load, and still loading. Retrying runs the shared empty handler, so the failed
 * state stays in view after a press.
 */
function Lists() {
  return (
    <Part title="Lists without rows">
      <EmptyBox title="Event planning in progress" text="New parties are coming soon. Watch this space." />
      <EmptyBox title="Nobody here yet" text="Be the first, and bring your friends.">
        <RoundedButton presentation="accent" buttonText="Invite friends" onPress={press} />
      </EmptyBox>
      <NotLoaded onRetry={press} />
      <Loader applyDefaultStyle={false} style={layout.center} />
    </Part>
  );
}

/**
 * Opens the same content as a dark or a white sheet. Both sheets are rendered all the time and
 * compare their own ground with the one stored, so at most one is visible. Pressing "White sheet"
 * stores 'light': the dark sheet gets isVisible false and the light one true.
 */
function Sheets() {
  // Holds the ground of the open sheet; undefined means that both are closed.
  const [open, setOpen] = useState<GroundName>();
  // Used by the sheet itself and by its button, so both ways of closing end in the same state.
  const close = () => setOpen(undefined);
  return (
    <Part title="Sheets">
      <View style={styles.row}>
        <RoundedButton presentation="accent" buttonText="Dark sheet" onPress={() => setOpen('dark')} />
        <RoundedButton presentation="subtle" buttonText="White sheet" onPress={() => setOpen('light')} />
      </View>
      {(['dark', 'light'] as const).map((ground) => (
        <BottomSheet
          key={ground}
          aria-label="You’re in!"
          ground={ground}
          isVisible={open === ground}
          onClose={close}
        >
          <View style={styles.part}>
            <Text center accessibilityRole="header" style={typo.h5}>
              You’re in!
            </Text>
            <Text center style={typo.p3}>
              We’ll let you know when the party starts.
            </Text>
            <RoundedButton
              isFullWidth
              size="button1"
              presentation={ground === 'dark' ? 'accent' : 'heavy'}
              buttonText="Share party"
              onPress={close}
            />
          </View>
        </BottomSheet>
      ))}
    </Part>
  );
}

/**
 * Two moving lines with different timing. The first shares a row with a label and waits 1000 ms
 * before it starts; the second has the width of the part and sets passMs to 20 000, which is 20
 * seconds.
 */
function Lines() {
  return (
    <Part title="Running lines">
      <View style={styles.row}>
        <Label presentation="dynamic" backgroundColor={black_130} size="label4">
          <Text textColor={red} style={typo.l4}>
            LIVE
          </Text>
        </Label>
        <Marquee startDelayMs={1000} style={styles.ticker}>
          <Text style={typo.l4}>ENDS IN 2H 14M 05S (OR UNTIL SUPPLIES LAST)</Text>
        </Marquee>
      </View>
      <Marquee passMs={20_000}>
        <Text style={typo.label2}>START WITH 5% • UNLOCK 15% WHEN 3 PEOPLE SHOP •</Text>
      </Marquee>
    </Part>
  );
}

/**
 * The two headers stand outside the ScrollView, so they stay in place while the parts scroll
 * beneath them. Spacing between parts comes from the gap in styles.content, which works because
 * the parts, and the fragments' children, end up as direct children of the content container.
 */
function DarkSection() {
  return (
    <DarkPage>
      <PageHeader hasQuestion />
      <NavBarTop title="My parties" buttonAction={{ title: 'Invite', theme: 'white', onPress: press }} />
      <ScrollView contentContainerStyle={styles.content}>
        <Lines />
        <Controls />
        <Banners />
        <Sheets />
        <Lists />
        <Basics />
      </ScrollView>
    </DarkPage>
  );
}

/** What parties are made of, on their ground. */
export const DarkPages = () => <WithRoutes Page={DarkSection} />;

/**
 * Avatars, placeholders, dividers and text colours. The avatars cover a picture, a full name, a
 * first name alone and the asset; the second stack has null for one picture, so its name and id
 * are all that is known of that member.
 */
function Basics() {
  // The grey texts are a grid of two grounds by five colours, ten lines in all. The inline
  // backgroundColor comes after styles.panel in the array, and later styles win, so black_100
  // replaces the panel's own black_120.
  return (
    <>
      <Part title="Avatars">
        <View style={styles.row}>
          <Avatar uri={face('noa')} />
          <Avatar uri={face('kai')} hasBorder />
          <Avatar firstName="Mia" lastName="Lund" userId="1" />
          <Avatar firstName="Leo" userId="abc" hasBorder />
          <Avatar useAsset />
        </View>
        <View style={styles.row}>
          <SocialAvatar
            primaryUrl={face('gia')}
            isOnline
            subUrl={`${settings.apiHost}/sandbox/shops/harbor-coffee-logo.webp`}
          />
          <StackingAvatars
            avatars={[face('jo'), face('ivo')]}
            names={['Jo', 'Ivo']}
            ids={['1', '2']}
            listAvatar
          />
          <StackingAvatars avatars={[face('eva'), null]} names={['Eva', 'Max']} ids={['3', '2']} />
        </View>
        <Text textColor={black_300} style={typo.c2}>
          A picture that is still loading
        </Text>
        <View style={styles.row}>
          <Thumbnail />
        </View>
      </Part>
      <Part title="While loading">
        <View style={styles.row}>
          <PlaceholderGraidnet style={styles.circle} />
          <View style={styles.lines}>
            <PlaceholderGraidnet style={styles.title} />
            <PlaceholderGraidnet style={styles.subtitle} />
          </View>
        </View>
        <View style={styles.panel}>
          <PlaceholderGraidnet style={styles.chip} />
          <PlaceholderGraidnet style={styles.pill} />
        </View>
      </Part>
      <Part title="Dividers">
        <Text textColor={black_300} style={typo.c2}>
          Divider, PageDivider and RuleDivider: between rows, and between sections
        </Text>
        <Divider />
        <PageDivider />
        <RuleDivider size="sm" />
        <RuleDivider size="lg" />
      </Part>
      <Part title="Grey texts">
        {[black_100, black_120].map((ground) => (
          <View key={ground} style={[styles.panel, { backgroundColor: ground }]}>
            {texts.map(([color, text]) => (
              <Text key={color} textColor={color} style={typo.c2}>
                {text}
              </Text>
            ))}
          </View>
        ))}
      </Part>
    </>
  );
}

/**
 * The round shapes use half their height as radius: 48 gives 24 for the circle, 14 gives 7 for the
 * title and 40 gives 20 for the pill. A change of height needs the same change of radius. The
 * lines take flex 1 so that the percentage widths inside them refer to the room left beside the
 * circle.
 */
const styles = StyleSheet.create({
  ticker: { paddingVertical: 6, paddingHorizontal: 10, borderRadius: 4, backgroundColor: black_130 },
  tabs: { flex: 0 },
  content: { padding: size.fixed.regular, gap: size.fixed.large },
  part: { gap: size.fixed.small },
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.small },
  panel: {
    padding: size.fixed.regular,
    gap: size.fixed.small,
    borderRadius: size.fixed.small,
    backgroundColor: black_120,
  },
  lines: { flex: 1, gap: size.fixed.extraSmall },
  circle: { width: 48, height: 48, borderRadius: 24 },
  title: { width: '70%', height: 14, borderRadius: 7 },
  subtitle: { width: '45%', height: 12, borderRadius: 6 },
  chip: { width: 81, height: 21, borderRadius: 4 },
  pill: { height: 40, borderRadius: 20 },
});
