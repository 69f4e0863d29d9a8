import type { ImageSourcePropType } from 'react-native';
import { articleImages } from '@/components/images/home';
import { colors } from '@/theme/colors';

interface Paragraph {
  title?: string;
  text: string;
}

export interface InviteArticleContent {
  title: string;
  lead: string;
  color: string;
  image: ImageSourcePropType;
  beforePicture: Paragraph[];
  picture: ImageSourcePropType;
  afterPicture: Paragraph[];
}

/** Why it pays to invite friends, in three short articles. */
export const inviteArticles = {
  wePayYou: {
    title: 'Get paid anywhere.',
    lead: 'We pay you instead of a billboard or digital ad company.',
    color: colors.purple_500,
    image: articleImages.deviceCashCropped,
    beforePicture: [
      {
        text: 'The cashback that you and your network earn is money that stores pay Zelto to advertise their brands.',
      },
      {
        title: 'Beyond traditional marketing',
        text: 'Other cashback sites spend that money on advertising themselves. We would rather hand it to the people who shop: you and your friends.',
      },
    ],
    picture: articleImages.billboardExpensive,
    afterPicture: [
      {
        text: 'Your invites help to build Zelto. So instead of a one-time thank-you of $5.00 you get extra cashback every time the people you invited pay with Zelto. For good.',
      },
      {
        text: 'The same idea is behind the bonuses that invite leaders get up front: whoever brings people along shares in what they bring.',
      },
    ],
  },
  noFees: {
    title: 'No fees. Ever.',
    lead: 'No sign-up fees. No hidden fees. You can’t lose with Zelto.',
    color: colors.blue_400,
    image: articleImages.noBillCropped,
    beforePicture: [
      {
        text: 'Zelto is an earnings platform built on networks of friends. It charges its members no up-front fees and no hidden ones.',
      },
      {
        title: 'Cashback makes it possible',
        text: 'Stores pay us for every sale that you bring them. That pays for your cashback, so you don’t have to.',
      },
    ],
    picture: articleImages.assortedItems,
    afterPicture: [],
  },
  residualIncome: {
    title: 'Earn residual income',
    lead: 'Zelto is more than just cashback. It’s forever money. ',
    color: colors.green_400,
    image: articleImages.infiniteCashCropped,
    beforePicture: [
      {
        text: 'You earn when you pay with Zelto. And you earn when your network does, again and again.',
      },
      {
        title: 'Cashback that keeps coming back',
        text: 'There is no limit to what you can earn from the people you invite. Even if you lose touch, their purchases keep earning for you.',
      },
    ],
    picture: articleImages.residualIncome,
    afterPicture: [
      {
        text: 'Whoever signs up with your referral link joins your network, and from then on you both earn.',
      },
      {
        text: 'When they invite friends of their own, you earn from those networks too. There is no limit to how far it grows.',
      },
      { text: 'Small amounts, time after time: that is how wealth is built in the long run.' },
    ],
  },
} satisfies Record<string, InviteArticleContent>;
