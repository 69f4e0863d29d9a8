/*
 * Frames a bank page with one of two bundled pictures, chosen by name, and hands every other prop
 * on to `PicturePage`. The round close button is separate, for a page to place where it wants one.
 */
import type { ImageSourcePropType } from 'react-native';
import { CircleButton } from '@/components/buttons/CircleButton';
import { PicturePage, type PicturePageProps } from '@/components/page/PicturePage';
import { colors } from '@/theme/colors';

/**
 * Each ratio belongs to its own image, so a new image needs a new ratio: 390 / 305 is about 1.28.
 */
const pictures = {
  link: { source: require('../../../assets/images/banks/link.jpg') as ImageSourcePropType, ratio: 390 / 305 },
  linked: {
    source: require('../../../assets/images/banks/linked.jpg') as ImageSourcePropType,
    ratio: 390 / 475,
  },
};

interface Props extends Omit<PicturePageProps, 'picture' | 'pictureRatio'> {
  picture: keyof typeof pictures;
}

/** The frame of the pages before and after a bank is linked. */
export const BankLinkPage = ({ picture, ...page }: Props) => (
  <PicturePage picture={pictures[picture].source} pictureRatio={pictures[picture].ratio} {...page} />
);

export const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <CircleButton rightAlign size="mid" backgroundColor={colors.white} onPress={onPress} />
);
