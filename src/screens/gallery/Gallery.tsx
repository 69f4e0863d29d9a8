/*
 * Shows the index of the gallery or the one section that the address names, in a centred column
 * under a header. The query string and a state value hold the same choice: opening a section
 * writes both, while the browser's back and forward buttons change the address first and the state
 * follows. The header also switches the platform, which loads the page anew. SectionPage renders
 * the section itself.
 */
import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { icons } from '@/components/icons/icons';
import { deviceInfo } from '@/platform/deviceInfo';
import { standIns } from '@/platform/standIns';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { SectionPage } from './SectionPage';
import { type Section, sections } from './sections';

const { black_100, black_200, black_400, black_500, white } = colors.quarla.functional;

/**
 * A missing parameter reads as null and an unknown name matches nothing; both give undefined,
 * which stands for the index. URLSearchParams undoes the encoding, so `?section=Text%20styles`
 * finds 'Text styles'.
 */
const sectionInAddress = () =>
  sections.find((section) => section.name === new URLSearchParams(window.location.search).get('section'));

/** The section on show stands in the address, so that a reload and the browser's back button keep it. */
function useSection() {
  // The function is passed, not called, so the address is read for the first render only.
  const [section, setSection] = useState(sectionInAddress);
  useEffect(() => {
    const follow = () => setSection(sectionInAddress());
    // popstate fires for back and forward but not for pushState, which is why `open` sets the
    // state itself.
    window.addEventListener('popstate', follow);
    return () => window.removeEventListener('popstate', follow);
  }, []);
  // Without `next` it leads to the index. That is a new history entry too, so the back button
  // returns to the section.
  const open = (next?: Section) => {
    // A query alone keeps the current path; the index is given a path without a query, which drops
    // the old section.
    window.history.pushState(null, '', next ? `?section=${encodeURIComponent(next.name)}` : '/gallery');
    setSection(next);
    // pushState leaves the window's scroll position as it was, so a long index would otherwise
    // open the next section partway down.
    window.scrollTo(0, 0);
  };
  // `as const` makes this a pair; as a plain array, each element would have the type of either.
  return [section, open] as const;
}

/** The kit's catalogue in development builds: every component in its main states. */
export function Gallery() {
  const [section, open] = useSection();
  // A section that fills the screen gets a box of bounded height, which a ScrollView around it
  // would not give. The others share a ScrollView keyed by the section's name, so each one opens
  // at its top.
  return (
    <GestureHandlerRootView style={styles.screen}>
      <SafeAreaProvider>
        <View style={styles.column}>
          <Header title={section?.name} onBack={() => open()} />
          {section?.fillsScreen ? (
            <View style={styles.page}>
              <SectionPage section={section} />
            </View>
          ) : (
            <ScrollView key={section?.name} contentContainerStyle={styles.content}>
              {section ? <SectionPage section={section} /> : <Index onOpen={open} />}
            </ScrollView>
          )}
        </View>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

/**
 * The title decides about the arrow as well: the index has none, and so nothing to go back to.
 */
function Header({ title, onBack }: { title?: string; onBack: () => void }) {
  return (
    <View style={styles.header}>
      {title ? (
        <Pressable
          role="button"
          aria-label="Back to the index"
          onPress={onBack}
          hitSlop={size.fixed.extraSmall}
        >
          <icons.navigation.ArrowLeft />
        </Pressable>
      ) : null}
      <Text accessibilityRole="header" aria-level={1} numberOfLines={1} style={styles.title}>
        {title ?? 'Zelto kit'}
      </Text>
      <PlatformSwitch />
    </View>
  );
}

/** Many modules read the platform once, when they load, so a change starts the page again. */
function PlatformSwitch() {
  const choose = (os: typeof deviceInfo.os) => {
    // Has to come before the reload, since the modules read the platform while the page loads
    // again.
    standIns.set('os', os);
    window.location.reload();
  };
  return (
    <View role="radiogroup" aria-label="Platform" style={styles.switch}>
      {(['ios', 'android'] as const).map((os) => {
        // No state is kept here: the mark is read from deviceInfo, and the reload draws it anew.
        const chosen = deviceInfo.os === os;
        return (
          <Pressable
            key={os}
            role="radio"
            aria-checked={chosen}
            onPress={() => choose(os)}
            style={[styles.option, chosen && styles.chosen]}
          >
            <Text style={[styles.optionText, chosen && styles.chosenText]}>
              {os === 'ios' ? 'iOS' : 'Android'}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

function Index({ onOpen }: { onOpen: (section: Section) => void }) {
  return (
    <View>
      <GradientBackground theme="multi2" direction="vertical" style={styles.band} />
      {sections.map((section) => (
        <Pressable key={section.name} role="link" onPress={() => onOpen(section)} style={styles.entry}>
          <View style={styles.entryTexts}>
            <Text style={styles.entryName}>{section.name}</Text>
            <Text style={styles.entryAbout}>{section.about}</Text>
          </View>
          <icons.navigation.ChevronRight width={18} height={18} color={black_200} />
        </Pressable>
      ))}
    </View>
  );
}

/**
 * In a window wider than 480 the column keeps that width in the middle; in a narrower one it takes
 * the full width.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: black_400 },
  column: { flex: 1, width: '100%', maxWidth: 480, alignSelf: 'center', backgroundColor: white },
  header: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.extraSmall,
    paddingHorizontal: size.fixed.regular,
    paddingVertical: size.fixed.small,
  },
  title: { ...typo.h6, flex: 1, color: black_100 },
  switch: { ...layout.row.init, padding: 3, borderRadius: 100, backgroundColor: black_500 },
  option: { paddingVertical: 5, paddingHorizontal: size.fixed.extraSmall, borderRadius: 100 },
  chosen: { backgroundColor: black_100 },
  optionText: { ...typo.title7, color: black_200 },
  chosenText: { color: white },
  page: { flex: 1 },
  content: { padding: size.fixed.regular, paddingTop: size.fixed.extraSmall },
  band: { height: 6, borderRadius: 3, marginBottom: size.fixed.extraSmall },
  entry: {
    ...layout.row.init,
    ...layout.row.vCenter,
    paddingVertical: size.fixed.small,
    borderBottomWidth: 1,
    borderBottomColor: black_400,
  },
  entryTexts: { flex: 1 },
  entryName: { ...typo.title4, color: black_100 },
  entryAbout: { ...typo.cardBody3, color: black_200 },
});
