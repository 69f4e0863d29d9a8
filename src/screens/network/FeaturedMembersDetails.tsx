/*
 * Shows one featured member's story, taken whole from the route's parameters: a coloured header
 * with portrait and links, the story's parts, and a footer with an earnings notice and an invite
 * button. The content is loosely typed, so names of colours and icons are looked up in the app's
 * own tables and fall back when they are unknown. Links are filtered before they are offered, and
 * header and footer share one background colour.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logDebug } from '@/api/logger';
import { openExternal } from '@/api/openExternal';
import { Button } from '@/components/buttons/Button';
import { PageHeader } from '@/components/headers/PageHeader';
import { Icon, type IconMark } from '@/components/icons/Icon';
import { Page } from '@/components/page/Page';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { isSecure } from '@/components/web/siteAddress';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useCloseIf } from '@/hooks/app/useCloseIf';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** A member whose story the content server tells. */
export interface FeaturedMemberStory extends Partial<Record<Channel, string | null>> {
  /**
   * Each field may be absent or null, so the page has to render with any of them missing. Pictures
   * are left out when their address is empty, while missing texts simply render as nothing.
   */
  name?: string | null;
  thumbnailUrl?: string | null;
  superpower?: string | null;
  description?: string | null;
  /** A key of the app's colours. */
  color?: string | null;
  imageUrl?: string | null;
  /**
   * Null counts as an empty list. The title serves as the React key of its part, so titles within
   * one story need to differ.
   */
  memberContent?: { iconName?: string | null; title?: string | null; description?: string | null }[] | null;
}

export interface FeaturedMemberDetailsParams {
  data: FeaturedMemberStory;
}

/**
 * These names are both fields of a story and keys of the channel table. A new one also needs an
 * entry in that table before its link can appear.
 */
type Channel = 'youtubeUrl' | 'websiteUrl' | 'facebookUrl' | 'twitterUrl' | 'instagramUrl';

/**
 * The order here is the order of the links on the page.
 */
const channels: { key: Channel; label: string; icon: IconMark & { color: string } }[] = [
  {
    key: 'youtubeUrl',
    label: 'View YouTube channel',
    icon: { type: 'FontAwesome', name: 'youtube', color: colors.youtube },
  },
  {
    key: 'websiteUrl',
    label: 'View website',
    icon: { type: 'Feather', name: 'layout', color: colors.primary_100 },
  },
  {
    key: 'facebookUrl',
    label: 'View Facebook page',
    icon: { type: 'FontAwesome', name: 'facebook', color: colors.facebook },
  },
  {
    key: 'twitterUrl',
    label: 'View Twitter',
    icon: { type: 'FontAwesome', name: 'twitter', color: colors.twitter },
  },
  {
    key: 'instagramUrl',
    label: 'View Instagram page',
    icon: { type: 'FontAwesome', name: 'instagram', color: colors.instagram },
  },
];

/** What stands in the dark circle of a story, by the name that the content server gives. */
const storyIcons: Record<string, { emoji: string; size: number }> = {
  cash: { emoji: '💵', size: 23 },
  chat_bubble: { emoji: '💬', size: 23 },
  flex: { emoji: '💪', size: 23 },
  smile_sunglasses: { emoji: '😎', size: 23 },
  writing: { emoji: '✍️', size: 23 },
  heart: { emoji: '❤️', size: 20 },
};

/**
 * Looks at own keys alone, because the key comes from content: a plain lookup of "constructor"
 * would find what every object inherits. Null, undefined, an empty string and unknown keys all
 * give undefined.
 */
const ownEntry = <Value,>(table: Record<string, Value>, key: string | null | undefined): Value | undefined =>
  key && Object.hasOwn(table, key) ? table[key] : undefined;

/** The story of a member who has earned much with their network. */
export function FeaturedMembersDetails() {
  const navigation = useNavigation();
  // The parameters may be missing altogether, hence the optional access.
  const data = useRoute<'FeaturedMemberDetails'>().params?.data;
  // This hook stands before the early return so that hooks run in the same order on each render,
  // with or without data.
  useCloseIf(!data);
  if (!data) return null;

  // The palette holds groups as well as plain colours. The name "gray" finds an object, which is
  // no valid background, so the string check below turns it into blue_300, just as it does for an
  // unknown name.
  const named = ownEntry<unknown>(colors, data.color);
  const backgroundColor = typeof named === 'string' ? named : colors.blue_300;
  return (
    <Page>
      <SmartScroll
        clockGround={colors.white}
        head={
          <PageHeader
            isGoBack
            navigationTitle="Meet success"
            rightElement={<View />}
            style={{ backgroundColor }}
          >
            <View style={styles.head}>
              {data.thumbnailUrl ? (
                <Image source={{ uri: data.thumbnailUrl }} style={styles.portrait} />
              ) : null}
              <View style={styles.who}>
                <Text accessibilityRole="header" style={typo.h5}>
                  {data.name}
                </Text>
                <Text style={typo.cardBody3}>Superpower:</Text>
                <Text style={typo.title5}>{data.superpower}</Text>
              </View>
            </View>
            <Text style={styles.lead}>{data.description}</Text>
            <FeaturedMembersSocialMedia FeaturedMembersDetails={data} />
          </PageHeader>
        }
      >
        {(data.memberContent ?? []).map((story) => (
          <Story key={`${story.title}`} {...story} />
        ))}
        <View style={[styles.footer, { backgroundColor }]}>
          {data.imageUrl ? <Image source={{ uri: data.imageUrl }} style={styles.picture} /> : null}
          <Text style={typo.cardBody3}>
            <Text style={typo.title7}>*Please note:</Text>
            {
              ' These earnings are exceptional and not guaranteed. Do not use these stories, although true, as an indicator of what you are guaranteed to earn.'
            }
          </Text>
          <Button title="Invite now" onPress={() => navigation.navigate('Invite')} />
        </View>
      </SmartScroll>
    </Page>
  );
}

/**
 * Renders the links directly as an array, so they become children of the page header. The prop is
 * renamed to member because its own name is also that of the page component.
 */
function FeaturedMembersSocialMedia({
  FeaturedMembersDetails: member,
}: {
  FeaturedMembersDetails: FeaturedMemberStory;
}) {
  // The initialiser runs once, when the component mounts, so the set of links stays fixed over
  // later renders. A missing address becomes an empty string for the check.
  const [kept] = useState(() => channels.filter(({ key }) => isSecure(member[key] ?? '')));
  // Logs the names of the kept channels and not their addresses. It stands in the render body, so
  // it runs with each render.
  logDebug('FeaturedMembersSocialMedia channels', { channels: kept.map(({ key }) => key) });
  return kept.map(({ key, label, icon }) => (
    <Touchable
      key={key}
      accessibilityRole="link"
      onPress={() => openExternal(member[key] ?? '')}
      style={styles.channel}
    >
      <View style={styles.disc}>
        <Icon {...icon} size={18} />
      </View>
      <Text style={typo.title5}>{label}</Text>
    </Touchable>
  ));
}

/**
 * The props are one element of memberContent, with null and undefined stripped from the list type
 * first.
 */
function Story({ iconName, title, description }: NonNullable<FeaturedMemberStory['memberContent']>[number]) {
  // An unknown or missing icon name leaves out the whole circle, and the text takes the full
  // width. With an icon, the line height follows the emoji's size: 20 gives 25, and 23 gives
  // 28.75. The circle is hidden from screen readers, as the title already says what matters.
  const icon = ownEntry(storyIcons, iconName);
  return (
    <View style={styles.story}>
      {icon ? (
        <View aria-hidden style={[styles.disc, styles.dark]}>
          <Text style={{ fontSize: icon.size, lineHeight: icon.size * 1.25 }}>{icon.emoji}</Text>
        </View>
      ) : null}
      <View style={styles.who}>
        <Text accessibilityRole="header" style={typo.title4}>
          {title}
        </Text>
        <Text style={typo.cardBody1}>{description}</Text>
      </View>
    </View>
  );
}

/**
 * A radius of 20 on a 40 by 40 box makes the disc round. The dark style must follow disc in a
 * style array, since the later background replaces the white one.
 */
const styles = StyleSheet.create({
  head: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.regular },
  portrait: { width: 124, height: 124, borderRadius: 8 },
  who: { flex: 1, gap: 4 },
  lead: { ...typo.cardBody1, fontSize: 18, lineHeight: 25, marginVertical: size.fixed.regular },
  channel: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall, paddingVertical: 6 },
  disc: { ...layout.center, width: 40, height: 40, borderRadius: 20, backgroundColor: colors.white },
  dark: { backgroundColor: colors.gray.darkest },
  story: { ...layout.row.init, gap: size.fixed.small, padding: size.fixed.regular },
  footer: { gap: size.fixed.regular, padding: size.fixed.regular, paddingBottom: size.fixed.large },
  picture: { height: 226, borderRadius: 12 },
});
