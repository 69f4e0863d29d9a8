/*
 * Lays out avatar components in labelled groups, one specimen for each variation of their props.
 * It holds no state. Pictures come from two sources: an SVG built in memory for the thumbnails,
 * and addresses under the API host for the avatars. The specimens without a picture pass names,
 * ids or flags instead.
 */
import { Avatar } from '@/components/avatars/Avatar';
import { SocialAvatar } from '@/components/avatars/SocialAvatar';
import { StackingAvatars } from '@/components/avatars/StackingAvatars';
import { Thumbnail } from '@/components/avatars/Thumbnail';
import { settings } from '@/constants/settings';
import { colors } from '@/theme/colors';
import { Group, Specimen } from '../Specimens';

/**
 * Percent-encoding is needed because the markup holds characters such as angle brackets and
 * quotes, and a raw hash sign in a colour would cut a data URI short. The first circle spans y 14
 * to 38 as a head; the second spans 40 to 84, so the 64-high canvas crops it into shoulders. These
 * thumbnails load without the network.
 */
const picture = `data:image/svg+xml,${encodeURIComponent(
  `<svg xmlns="http://www.w3.org/2000/svg" width="64" height="64"><rect width="64" height="64" fill="${colors.quarla.gradient.mint_200}"/><circle cx="32" cy="26" r="12" fill="white"/><circle cx="32" cy="62" r="22" fill="white"/></svg>`,
)}`;

/**
 * Give the path without a leading slash, since the template adds one: 'faces/ada.jpg' becomes the
 * host followed by '/sandbox/faces/ada.jpg'.
 */
const served = (path: string) => `${settings.apiHost}/sandbox/${path}`;

export function Avatars() {
  // In StackingAvatars the arrays run in parallel, so entry 0 of avatars, names and ids describes
  // one person; null keeps the place of a missing picture. A single person can be given as plain
  // strings. Ids double as specimen keys in the first group, so a repeated id there would clash.
  return (
    <>
      <Group row title="Avatar" note="The id picks one of four gradients">
        {['1', '2', '3', 'abc', 'e'].map((id) => (
          <Specimen key={id} label={`id ${id}`}>
            <Avatar firstName="north" lastName="wind" userId={id} />
          </Specimen>
        ))}
        <Specimen label="no id">
          <Avatar firstName="Ada" color={colors.quarla.functional.powder} />
        </Specimen>
        <Specimen label="ring">
          <Avatar
            firstName="Ada"
            userId="1"
            hasBorder
            customBorderColor={colors.quarla.functional.black_100}
          />
        </Specimen>
        <Specimen label="member">
          <Avatar useAsset />
        </Specimen>
        <Specimen label="brand">
          <Avatar useZeltoAvatar />
        </Specimen>
        <Specimen label="picture">
          <Avatar uri={served('faces/ada.jpg')} />
        </Specimen>
        <Specimen label="size 30">
          <Avatar firstName="Ada" userId="e" size={30} />
        </Specimen>
        <Specimen label="size 90">
          <Avatar firstName="Ada" lastName="King" userId="abc" size={90} />
        </Specimen>
      </Group>
      <Group row title="SocialAvatar">
        <Specimen label="online">
          <SocialAvatar primaryName="Mia" primaryUserId="3" isOnline />
        </Specimen>
        <Specimen label="second picture">
          <SocialAvatar
            primaryName="Cleo"
            primaryUrl={served('faces/cleo.jpg')}
            subUrl={served('shops/harbor-coffee-logo.webp')}
          />
        </Specimen>
      </Group>
      <Group row title="StackingAvatars">
        <StackingAvatars avatars={[null, null]} names={['Mia', 'Leo']} ids={['3', '1']} />
        <StackingAvatars listAvatar avatars={[null, null]} names={['Mia', 'Leo']} ids={['3', '1']} />
        <StackingAvatars
          listAvatar
          avatars={[served('faces/dan.jpg'), served('faces/hana.jpg')]}
          names={['Dan', 'Hana']}
        />
        <StackingAvatars names="Mia" ids="2" isOnline />
      </Group>
      <Group row title="Thumbnail">
        <Specimen label="loaded">
          <Thumbnail uri={{ uri: picture }} />
        </Specimen>
        <Specimen label="border">
          <Thumbnail uri={{ uri: picture }} customBorderColor={colors.quarla.functional.black_100} />
        </Specimen>
        <Specimen label="less rounded">
          <Thumbnail uri={{ uri: picture }} isLessRounded />
        </Specimen>
        <Specimen label="no picture">
          <Thumbnail />
        </Specimen>
        <Specimen label="no icon">
          <Thumbnail size={40} showIcon={false} />
        </Specimen>
      </Group>
    </>
  );
}
