/*
 * Builds a long page that can be scrolled by code in two ways. A button near the top brings the
 * last chapter into view through a ref to that chapter, and another at the end calls the scroll
 * handle of the page itself. The header passed to the scroll component is tied to an offset of
 * 120.
 */
import { type ComponentRef, type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Text } from '@/components/primitives/Text';
import { ScrollToTop } from '@/components/scrolling/ScrollToTop';
import { SmartScroll, type SmartScrollHandle } from '@/components/scrolling/SmartScroll';
import { useScrollIntoView } from '@/components/scrolling/scrollIntoView';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const { black_200, black_400, white } = colors.quarla.functional;
/**
 * Titles act as keys and also decide which chapter gets the ref, so the last one must not occur
 * twice.
 */
const chapters = ['Earning', 'Spending', 'Inviting', 'Withdrawing'];
/**
 * Repeated six times so that the chapters together are long enough to scroll.
 */
const text = 'Every purchase pays you back, and so does every purchase of the friends you invited. '.repeat(
  6,
);

/** A page of text under a fading header, whose chapters can be jumped to. */
export function ScrollingPage() {
  // Filled once the scroll component has mounted; until then the optional chain turns a press into
  // nothing.
  const page = useRef<SmartScrollHandle>(null);
  // Attached only to the view whose title equals the last entry, here 'Withdrawing'. Adding a
  // chapter at the end moves the target along with it.
  const last = useRef<ComponentRef<typeof View>>(null);
  return (
    <SmartScroll
      ref={page}
      isScrollIntoView
      showHeaderAfter={120}
      header={
        <View style={styles.header}>
          <Text style={typo.title4}>How it works</Text>
        </View>
      }
    >
      <View style={styles.chapter}>
        <Text style={typo.h4}>How it works</Text>
        <JumpTo target={last} />
      </View>
      {chapters.map((title) => (
        <View key={title} ref={title === chapters.at(-1) ? last : undefined} style={styles.chapter}>
          <Text style={typo.h6}>{title}</Text>
          <Text style={styles.text}>{text}</Text>
        </View>
      ))}
      <ScrollToTop onPress={() => page.current?.scroll()} />
    </SmartScroll>
  );
}

/**
 * A component of its own, so that its hook runs below SmartScroll in the tree. ScrollingPage
 * renders SmartScroll and so sits above it. The ref is passed whole, not its current value,
 * because that is still null on the first render.
 */
function JumpTo({ target }: { target: RefObject<ComponentRef<typeof View> | null> }) {
  const scrollIntoView = useScrollIntoView();
  return (
    <RoundedButton
      presentation="light"
      buttonText="Go to the last chapter"
      onPress={() => scrollIntoView(target)}
    />
  );
}

/**
 * Aligning chapter content to the start keeps the button from stretching across the full width.
 */
const styles = StyleSheet.create({
  header: {
    padding: size.fixed.regular,
    backgroundColor: white,
    borderBottomWidth: 1,
    borderBottomColor: black_400,
  },
  chapter: { padding: size.fixed.regular, gap: size.fixed.small, alignItems: 'flex-start' },
  text: { ...typo.p2, color: black_200 },
});
