import { settings } from './settings';

/** What members send to invite friends. `<REFERCODE>` stands for the code of whoever sends it. */
export const messages = {
  sms: {
    subject: 'Join me on Zelto and get up to 25% cashback at select stores.',
    title: 'Join me on Zelto and get up to 25% cashback at select stores.',
    message:
      'Join me to get paid to shop on Zelto - the cashback app where we get money back on our everyday purchases and more.\n\nClick here and enter refer code <REFERCODE> to get 2 boosts for up to 25% cashback.',
  },
  salesVideo: {
    title: 'Earn cashback with friends',
    subject: 'Earn cashback with friends',
    message: [
      'Join with my link and get 25% cashback on your first 3 purchases.\n',
      '\n\nThen invite your friends and earn every time they pay with Zelto. Continually.\n\n',
    ],
    url: settings.earnWithFriendsVideoUrl,
  },
  howTo: {
    title: 'How to pay & earn cashback with Zelto.',
    subject: 'How to pay & earn cashback with Zelto.',
    message: 'Watch this video to learn how easy it is to pay with Zelto.\n',
    url: settings.howToPayVideoUrl,
  },
  p2p: {
    subject: 'We’ll get $5 just for signing up on Zelto.',
    title: 'We’ll get $5 just for signing up on Zelto.',
    message:
      'Let’s do money together!\n\nWith Zelto, we can send each other cash with ease. \n\nIt’s fast, free, and you’ll get $5 just for signing up.',
  },
} as const;

/** What goes with the video on paying. The sender's own link stands between the two texts, and the video's after them. */
export const howToPayVideoMessages = {
  video: {
    title: 'How to pay with Zelto app',
    subject: 'Earn cashback when you pay with Zelto',
    message: messages.salesVideo.message,
    url: settings.howToPayVideoUrl,
  },
} as const;

/** The ways of sharing that a page can offer, with their icons. */
export const shareItems = [
  { title: 'Email', theme: 'orange', iconType: 'Feather', iconName: 'mail' },
  { title: 'Text MSG', theme: 'purple', iconType: 'MaterialCommunityIcons', iconName: 'chat-outline' },
  { title: 'WhatsApp', theme: 'whatsapp', iconType: 'FontAwesome', iconName: 'whatsapp' },
  { title: 'QR Code', theme: 'primary3', iconType: 'FontAwesome', iconName: 'qrcode' },
  { title: 'Copy URL', theme: 'primary3', iconType: 'Feather', iconName: 'link' },
  { title: 'Copy Code', theme: 'primary3', iconType: 'Feather', iconName: 'copy' },
  { title: 'More', theme: 'primary3', iconType: 'Feather', iconName: 'more-horizontal' },
] as const;
