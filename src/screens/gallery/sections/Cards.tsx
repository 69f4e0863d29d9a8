/*
 * Presents the card components with sample content, from linked bank cards to banners, media cards
 * and a carousel. The whole tree sits inside a Redux Provider, and the bank cards also dispatch to
 * that same store when they appear. The only local state is the last pressed bank card, which
 * feeds the note above the strip. The other press handlers are empty.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { ActionCard } from '@/components/cards/ActionCard';
import { Banner } from '@/components/cards/Banner';
import { BannerCard } from '@/components/cards/BannerCard';
import { CardCarousel } from '@/components/cards/CardCarousel';
import { FlatCard } from '@/components/cards/FlatCard';
import { MediaCard } from '@/components/cards/MediaCard';
import { PlasticCard } from '@/components/cards/PlasticCard';
import { TitleGroup } from '@/components/cards/TitleGroup';
import { VerticalCard } from '@/components/cards/VerticalCard';
import { Icon } from '@/components/icons/Icon';
import { images } from '@/components/images';
import { StatusLabel } from '@/components/labels/StatusLabel';
import { Text } from '@/components/primitives/Text';
import { UPDATE_BACKUP_PAYMENT_METHOD } from '@/store/slices/payment';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { Group } from '../Specimens';

const { black_500 } = colors.quarla.functional;
/**
 * One picture shared by the thumbnails and the carousel entries.
 */
const coin = images.icons.BigCoin;

/**
 * The three entries vary one thing each on top of processor and type: the second has a nickname,
 * the third is loading. The digits are strings because they are a label and not a quantity; as a
 * number, a leading zero would be lost. The id is both the React key and the value the store can
 * refer to, so it must be unique.
 */
const bankCards = [
  { id: 'visa', cardProcesser: 'VISA', cardType: 'DEBIT', lastDigits: '4242' },
  {
    id: 'mastercard',
    cardProcesser: 'MASTERCARD',
    cardType: 'CREDIT',
    lastDigits: '4444',
    nickname: 'travel card',
  },
  { id: 'other', cardProcesser: 'OTHER', cardType: 'CREDIT', lastDigits: '1117', isLoading: true },
];

function PlasticCards() {
  // The empty string means that no card has been pressed yet, and the note then reads 'Three
  // linked cards'. After a press on the first card it ends in 4242.
  const [pressed, setPressed] = useState('');
  // Runs after the first render, so the cards are drawn once before the store names a backup
  // method. The empty dependency list keeps later presses from dispatching again. The braces
  // matter: without them the arrow would return the dispatched action, and React expects an effect
  // to return either nothing or a cleanup function.
  useEffect(() => {
    // The id has to equal one of those in bankCards, here the first entry, for the store to point
    // at a card in the strip.
    store.dispatch({ type: UPDATE_BACKUP_PAYMENT_METHOD, paymentMethod: { id: 'visa' } });
  }, []);
  // The handler takes lastDigits from what the card passes back, not from the loop variable. If
  // that is missing, the fallback to an empty string brings the opening note back instead of
  // printing 'undefined'.
  return (
    <Group
      title="PlasticCard"
      note={pressed ? `Pressed the card ending in ${pressed}` : 'Three linked cards'}
    >
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {bankCards.map((card) => (
          <PlasticCard key={card.id} {...card} onPress={({ lastDigits }) => setPressed(lastDigits ?? '')} />
        ))}
      </ScrollView>
    </Group>
  );
}

/**
 * PlasticCards is a component of its own, so a press there renders only that group again and
 * leaves the rest alone. Components that read the store must stay inside the Provider, since the
 * react-redux hooks throw without one. Of the two vertical cards, one takes an image and a press
 * handler, the other an icon element and no handler; in the carousel only the first entry names a
 * help article.
 */
export function Cards() {
  return (
    <Provider store={store}>
      <PlasticCards />
      <Group title="Banner and BannerCard">
        <Banner
          isRounded
          superTitle="REFER A FRIEND"
          title="Get $5 each"
          subTitle="When they first pay"
          onPress={() => {}}
        />
        <BannerCard
          theme="multi2"
          backgroundColor={black_500}
          heroImage={<Icon type="Feather" name="gift" size={24} />}
          title="Refer a friend. Get $5."
          subtitle="They get $5 too"
          onPress={() => {}}
        />
        <BannerCard
          isFullWidth
          theme="multi1"
          size="banner3"
          heroImage={<Icon type="Feather" name="film" size={24} />}
          title="How it works"
          subtitle="One minute"
          CustomIcon={<Icon type="Feather" name="play-circle" size={22} />}
          onPress={() => {}}
        />
      </Group>
      <Group title="ActionCard">
        <ActionCard
          thumbnail={coin}
          title="How to pay"
          subTitle="In any shop"
          primaryButtonOnPress={() => {}}
          secondaryButtonOnPress={() => {}}
        />
      </Group>
      <Group title="MediaCard and TitleGroup">
        <MediaCard
          thumbnail={coin}
          label="NEW"
          title="Buy three gift cards"
          subTitle="5 days left"
          description="Any merchant counts, and so does every amount from $10."
          footerElement={<RoundedButton theme="multi2" buttonText="See details" onPress={() => {}} />}
          FooterElementContainerStyle={styles.footer}
        />
        <TitleGroup
          superTitle="1"
          title="Link your bank"
          hasTerm
          termsAction={() => {}}
          subTitle="It takes a minute."
        />
        <TitleGroup reverse alignRight title="Ada Moss" subTitle="Superpower:" />
      </Group>
      <Group title="VerticalCard, FlatCard and CardCarousel">
        <View style={styles.strip}>
          <VerticalCard
            isClickable
            onPress={() => {}}
            thumbnail={coin}
            title="Coins"
            subTitle="Up to 5% back"
            footer={<StatusLabel size="extraSmall" status="green" value="5%" />}
          />
          <VerticalCard
            customThumbnail={<Icon type="Feather" name="gift" size={40} />}
            title="Gifts"
            footer={<StatusLabel size="extraSmall" status="green" value="2%" />}
          />
        </View>
        <FlatCard header={<Text style={typo.h8}>Header</Text>} footer={<Text style={typo.p5}>Footer</Text>}>
          <Text style={typo.p4}>Body</Text>
        </FlatCard>
        <CardCarousel
          list={[
            { image: coin, title: 'Earn', subTitle: 'Pay and get cash back', helpCenterArticle: 'earn' },
            { image: coin, title: 'Spend', subTitle: 'Your balance pays the next purchase' },
          ]}
        />
      </Group>
    </Provider>
  );
}

/**
 * Used both as the content style of the horizontal scroll view and for the row of vertical cards.
 * Aligning to the start lets each card keep its own height; the default would stretch all of them
 * to the tallest.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: size.fixed.small,
    paddingBottom: size.fixed.extraSmall,
  },
  footer: { alignItems: 'center', marginTop: size.fixed.small },
});
