/*
 * Draws groups of party members as one flat, scrolling list, and offers the line that shows a
 * single person. PeopleList flattens its groups into heading, note and member rows and hands them
 * to PagedList. It draws headings and notes itself and leaves member rows to the caller's
 * renderMember, which can build on PersonLine and add a button or a border colour.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PersonAvatar } from '@/components/avatars/PersonAvatar';
import type { SocialAvatarProps } from '@/components/avatars/SocialAvatar';
import { PagedList } from '@/components/lists/PagedList';
import { Text } from '@/components/primitives/Text';
import type { PartyMember } from '@/store/records/parties';
import { useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

export interface PeopleGroup {
  heading: string;
  /**
   * The order is kept as given; nothing is sorted or merged here.
   */
  people: PartyMember[];
  /** In place of the people. */
  empty?: string;
}

/**
 * A row has a key and one of three shapes. An empty first group with a note, then a second group
 * with user u7, gives the keys "heading 0", "note 0", "heading 1" and "1 0 u7". Group and place
 * are part of a member's key, so the same user in both groups still has two different keys.
 */
type Row = { key: string } & ({ heading: string } | { note: string } | { member: PartyMember });

/** Somebody can be in two groups of a party, and then has two rows. */
const rowsOf = (groups: PeopleGroup[]): Row[] =>
  groups.flatMap(({ heading, people, empty }, group) => [
    { key: `heading ${group}`, heading },
    ...(people.length === 0 && empty ? [{ key: `note ${group}`, note: empty }] : []),
    ...people.map((member, place) => ({ key: `${group} ${place} ${member.userId}`, member })),
  ]);

/** The people of a party, of whom there may be hundreds. */
export function PeopleList({
  groups,
  top,
  renderMember,
}: {
  groups: PeopleGroup[];
  top?: ReactNode;
  renderMember: (member: PartyMember) => ReactNode;
}) {
  return (
    <PagedList
      rows={rowsOf(groups)}
      keyOf={({ key }) => key}
      top={top}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
      renderRow={(row) => {
        // The shapes carry no tag, so the property that is present tells them apart. What is left
        // after these two checks must be a heading; a new kind of row needs its own check before
        // that.
        if ('member' in row) return renderMember(row.member);
        if ('note' in row) return <Note text={row.note} />;
        return (
          <Text accessibilityRole="header" style={styles.heading}>
            {row.heading}
          </Text>
        );
      }}
    />
  );
}

function Note({ text }: { text: string }) {
  const { secondaryText } = useGround();
  return (
    <Text textColor={secondaryText} style={typo.cardBody1}>
      {text}
    </Text>
  );
}

/** Picture, name and user name. */
export function PersonLine({
  member: { userId, userByUserId },
  children,
  ...avatar
}: { member: PartyMember; children?: ReactNode } & Pick<SocialAvatarProps, 'customBorderColor'>) {
  const { secondaryText } = useGround();
  // The user record can be missing. The name is then an empty line and the user name is left out,
  // while the avatar still gets the userId.
  const { firstName, lastName, userName } = userByUserId ?? {};
  return (
    <View style={styles.person}>
      {/* The name stands beside it. */}
      <View aria-hidden>
        <PersonAvatar {...avatar} hasBorder size={40} person={{ userId, ...userByUserId }} />
      </View>
      <View style={styles.names}>
        <Text numberOfLines={1} style={typo.cardTitle1}>
          {[firstName, lastName].filter(Boolean).join(' ')}
        </Text>
        {!!userName && (
          <Text numberOfLines={1} textColor={secondaryText} style={typo.cardBody3}>
            {`@${userName}`}
          </Text>
        )}
      </View>
      {children}
    </View>
  );
}

/**
 * The names take all the width that is left, which pushes the children, such as a button, to the
 * end of the line and lets a long name be cut instead of pushing them out.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: size.fixed.regular, paddingBottom: size.fixed.large },
  heading: { ...typo.h8, marginTop: size.fixed.regular, marginBottom: size.fixed.extraSmall },
  person: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.extraSmall,
    paddingVertical: size.fixed.extraSmall,
  },
  names: { flex: 1, gap: 2 },
});
