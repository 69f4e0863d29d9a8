/*
 * Renders the social components with fixed sample data: profile heads, post cards and the picture
 * crop. Nothing is fetched as data; only the pictures come from the sandbox under the configured
 * API host. Posts and Crop keep small local states and print the outcome of a press or a crop in a
 * caption, so that the callbacks can be seen to work. The profiles and posts are passed through
 * OnBothGrounds, while the crop stands outside it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import type { CropSquare } from '@/components/media/cropSquare';
import { PictureCrop } from '@/components/media/PictureCrop';
import { Text } from '@/components/primitives/Text';
import { settings } from '@/constants/settings';
import { PostCard } from '@/screens/social/PostCard';
import { ProfileHead } from '@/screens/social/ProfileHead';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { OnBothGrounds } from '../Specimens';

const { green, yellow } = colors.quarla.functional;
/**
 * The name must be that of a picture file in the sandbox; it is put into the address as it is,
 * without escaping.
 */
const face = (name: string) => `${settings.apiHost}/sandbox/faces/${name}.jpg`;
/**
 * Has the shape of a post's author and is also spread into the profile head, so a change here
 * shows in both.
 */
const ada = { userId: 'ada', username: 'ada', displayName: 'Ada Moreno', avatarUrl: face('noa') };
/**
 * Does nothing, but passing it lets a component take its pressable form. The second profile head
 * leaves onPress out of its counts to show the other case.
 */
const press = () => {};

function Profile() {
  return (
    <ProfileHead
      {...ada}
      bio="Coffee first. I collect cups, and cashback."
      inviter={{
        userId: 'kai',
        displayName: 'Kai Lund',
        avatarUrl: face('kai'),
        title: 'Joined Mar 5, 2023',
        subtitle: 'Invited by Kai Lund',
        onPress: press,
      }}
      counts={[
        { value: '12.3k', label: 'Followers', onPress: press },
        { value: '48', label: 'Following', onPress: press },
      ]}
    />
  );
}

function Posts() {
  // The like is held here and not in the card: the card gets both the flag and the count. A press
  // turns 12 into 13, and the next one brings back 12.
  const [isLiked, setIsLiked] = useState(false);
  const [pressed, setPressed] = useState('Nothing pressed yet');
  // Returns a handler and does not act at once, so it can be called while rendering without
  // setting state.
  const tell = (text: string) => () => setPressed(text);
  // The three cards go from full to sparse: one with every handler, one with a long name and no
  // avatar, and one without author or handlers.
  return (
    <>
      <PostCard
        author={ada}
        age="5h"
        tip="Only your connections can see this post"
        merchantLogo={`${settings.apiHost}/sandbox/shops/harbor-coffee-logo.webp`}
        purchase={{
          overTitle: 'Earned at',
          title: 'Harbor Coffee',
          amount: '+ $3.20',
          amountColor: green,
          notes: ['Applied Voucher', 'Invite Bonus'],
        }}
        earnersCount={4}
        likesCount={12 + (isLiked ? 1 : 0)}
        isLiked={isLiked}
        onPress={tell('The post')}
        onAuthorPress={tell('The author')}
        onMorePress={tell('More')}
        onLikePress={() => setIsLiked(!isLiked)}
      />
      <RuleDivider size="sm" />
      <PostCard
        author={{
          userId: 'long',
          username: 'a-user-name-of-some-length',
          displayName: 'Maximiliana Featherstone-Haugh',
        }}
        age="Thursday"
        purchase={{
          overTitle: 'Earned 3x with',
          title: '@ben at The Little Bakery around the Corner',
          amount: '< $0.01',
          amountColor: yellow,
        }}
        onPress={tell('The second post')}
        onLikePress={press}
      />
      <RuleDivider size="sm" />
      <PostCard
        age="2/14/26"
        tip="This post has been set to private."
        purchase={{ overTitle: 'Earned with', title: '@ada at Harbor Coffee', amount: '+ $0.32' }}
      />
      <Text center style={typo.caption2}>
        {pressed}
      </Text>
    </>
  );
}

function Crop() {
  // Undefined until a crop is done, and again after a cancel.
  const [square, setSquare] = useState<CropSquare>();
  // A square 400 wide that starts at 100, 0 reads "400 pixels from 100, 0". Without a square a
  // single space is rendered, which keeps the caption's line from collapsing.
  return (
    <>
      <PictureCrop
        picture={{
          uri: `${settings.apiHost}/sandbox/shops/harbor-coffee-banner.webp`,
          width: 600,
          height: 400,
        }}
        onDone={setSquare}
        onCancel={() => setSquare(undefined)}
      />
      <Text center style={typo.caption2}>
        {square ? `${square.width} pixels from ${square.originX}, ${square.originY}` : ' '}
      </Text>
    </>
  );
}

export const Social = () => (
  <>
    <OnBothGrounds>
      <View style={styles.wide}>
        <Profile />
        <ProfileHead
          userId="eva"
          displayName="Eva"
          username="eva"
          bioInvitation="+ Add Bio"
          onBioPress={press}
          counts={[
            { value: '0', label: 'Followers' },
            { value: '0', label: 'Following' },
          ]}
        />
        <RuleDivider size="lg" />
        <Posts />
      </View>
    </OnBothGrounds>
    <View style={styles.wide}>
      <Crop />
    </View>
  </>
);

/**
 * The negative margin widens the content past its container on both sides, by the regular size
 * each.
 */
const styles = StyleSheet.create({ wide: { marginHorizontal: -size.fixed.regular } });
