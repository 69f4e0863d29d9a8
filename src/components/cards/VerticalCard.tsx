import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Thumbnail, type ThumbnailProps } from '@/components/avatars/Thumbnail';
import { Slot } from '@/components/lists/Slot';
import { Card, type CardProps } from '@/components/primitives/Card';
import { typo } from '@/theme/typo';
import { CardText, SlotCard } from './SlotCard';

export interface VerticalCardProps extends Omit<CardProps, 'style' | 'children'> {
  containerStyle?: StyleProp<ViewStyle>;
  minHeight?: number;
  topLabelElement?: ReactNode;
  topLabelElementContainerStyle?: StyleProp<ViewStyle>;
  thumbnail?: ThumbnailProps['uri'];
  thumbnailStyle?: StyleProp<ImageStyle>;
  thumbnailContainerStyle?: StyleProp<ViewStyle>;
  /** Takes the thumbnail's place. */
  customThumbnail?: ReactNode;
  customThumbnailContainerStyle?: StyleProp<ViewStyle>;
  title?: string;
  isTitleOneLine?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  subTitle?: string;
  subTitleStyle?: StyleProp<TextStyle>;
  subTitleContainerStyle?: StyleProp<ViewStyle>;
  underTitleContent?: ReactNode;
  underTitleContentContainerStyle?: StyleProp<ViewStyle>;
  footer?: ReactNode;
  footerContainerStyle?: StyleProp<ViewStyle>;
}

/** A narrow card for a strip of cards. The footers of cards of one height line up. */
export function VerticalCard({
  containerStyle,
  minHeight,
  topLabelElement,
  topLabelElementContainerStyle,
  thumbnail,
  thumbnailStyle,
  thumbnailContainerStyle,
  customThumbnail,
  customThumbnailContainerStyle,
  title,
  isTitleOneLine = true,
  titleStyle,
  titleContainerStyle,
  subTitle,
  subTitleStyle,
  subTitleContainerStyle,
  underTitleContent,
  underTitleContentContainerStyle,
  footer,
  footerContainerStyle,
  ...rest
}: VerticalCardProps) {
  return (
    <Card style={[styles.card, { minHeight }, containerStyle]} {...rest}>
      <SlotCard
        style={styles.grow}
        bodyStyle={styles.grow}
        footer={footer}
        footerStyle={[styles.centred, footerContainerStyle]}
      >
        <Slot style={topLabelElementContainerStyle}>{topLabelElement}</Slot>
        {customThumbnail ? (
          <Slot style={[styles.centred, customThumbnailContainerStyle]}>{customThumbnail}</Slot>
        ) : (
          <Slot style={[styles.centred, styles.thumbnail, thumbnailContainerStyle]}>
            {thumbnail && <Thumbnail uri={thumbnail} style={thumbnailStyle} />}
          </Slot>
        )}
        <CardText
          isOneLine={isTitleOneLine}
          style={[typo.title5, titleStyle]}
          containerStyle={titleContainerStyle}
        >
          {title}
        </CardText>
        <CardText style={[typo.subtitle4, subTitleStyle]} containerStyle={subTitleContainerStyle}>
          {subTitle}
        </CardText>
        <Slot style={underTitleContentContainerStyle}>{underTitleContent}</Slot>
      </SlotCard>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { width: 126, paddingTop: 7, paddingHorizontal: 7, paddingBottom: 15 },
  grow: { flexGrow: 1 },
  centred: { alignItems: 'center' },
  thumbnail: { marginVertical: 7 },
});
