/*
 * Fills the slots of a SlotCard: header and footer are passed through, and the body is a fixed
 * stack of picture, badge, title, subtitle and description. The three texts go through CardText,
 * each with one style for the letters and one for the box around them. The caller's styles follow
 * the defaults in each pair, so they win.
 */
import type { ReactNode } from 'react';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Thumbnail, type ThumbnailProps } from '@/components/avatars/Thumbnail';
import { StatusLabel } from '@/components/labels/StatusLabel';
import { Slot } from '@/components/lists/Slot';
import { colors } from '@/theme/colors';
import { bodyFont } from '@/theme/fonts';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';
import { CardText, SlotCard } from './SlotCard';

/**
 * `children` is left out because the body is built here, and `style` because `containerStyle`
 * takes its place. Other View props travel through `rest` to SlotCard, ahead of the props set
 * here.
 */
export interface MediaCardProps extends Omit<ViewProps, 'style' | 'children'> {
  headerElement?: ReactNode;
  headerElementContainerStyle?: StyleProp<ViewStyle>;
  thumbnail?: ThumbnailProps['uri'];
  /**
   * The picture's size, 110 unless given.
   */
  thumbnailSize?: number;
  /**
   * When false, the border width is also set to 0 in the style. That comes before
   * `thumbnailStyle`, so a width given there still counts.
   */
  thumbnailHasBorder?: boolean;
  thumbnailStyle?: StyleProp<ImageStyle>;
  thumbnailContainerStyle?: StyleProp<ViewStyle>;
  /** A small badge that touches the title. */
  label?: string;
  title?: string;
  /**
   * On unless switched off. Only the title passes this flag to CardText; subtitle and description
   * do not.
   */
  isTitleOneLine?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  subTitle?: string;
  subTitleStyle?: StyleProp<TextStyle>;
  subTitleContainerStyle?: StyleProp<ViewStyle>;
  description?: string;
  descriptionStyle?: StyleProp<TextStyle>;
  descriptionContainerStyle?: StyleProp<ViewStyle>;
  footerElement?: ReactNode;
  /**
   * The capital F is part of the name, unlike in the props around it.
   */
  FooterElementContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A picture over centred texts: articles, challenges, verification sheets. */
export function MediaCard({
  headerElement,
  headerElementContainerStyle,
  thumbnail,
  thumbnailSize = 110,
  thumbnailHasBorder = false,
  thumbnailStyle,
  thumbnailContainerStyle,
  label,
  title,
  isTitleOneLine = true,
  titleStyle,
  titleContainerStyle,
  subTitle,
  subTitleStyle,
  subTitleContainerStyle,
  description,
  descriptionStyle,
  descriptionContainerStyle,
  footerElement,
  FooterElementContainerStyle,
  containerStyle,
  ...rest
}: MediaCardProps) {
  // A missing picture or text is not filtered around its wrapper: Slot and CardText are rendered
  // in any case and get the empty value as their child. The badge alone is dropped here as a whole
  // when `label` is empty.
  return (
    <SlotCard
      {...rest}
      style={containerStyle}
      header={headerElement}
      headerStyle={[layout.center, headerElementContainerStyle]}
      footer={footerElement}
      footerStyle={FooterElementContainerStyle}
    >
      <Slot style={[styles.thumbnail, thumbnailContainerStyle]}>
        {thumbnail && (
          <Thumbnail
            uri={thumbnail}
            size={thumbnailSize}
            hasBorder={thumbnailHasBorder}
            style={[!thumbnailHasBorder && styles.noBorder, thumbnailStyle]}
          />
        )}
      </Slot>
      {label ? <StatusLabel isLessRounded size="extraSmall" value={label} style={styles.label} /> : null}
      <CardText
        isOneLine={isTitleOneLine}
        style={[styles.title, titleStyle]}
        containerStyle={titleContainerStyle}
      >
        {title}
      </CardText>
      <CardText style={[styles.subTitle, subTitleStyle]} containerStyle={subTitleContainerStyle}>
        {subTitle}
      </CardText>
      <CardText
        style={[styles.description, descriptionStyle]}
        containerStyle={[styles.descriptionBox, descriptionContainerStyle]}
      >
        {description}
      </CardText>
    </SlotCard>
  );
}

/**
 * The badge's bottom margin of -8 pulls the title's box up under it, and `zIndex` keeps the badge
 * on top, as later siblings are otherwise painted over earlier ones. The title's top padding of 10
 * then leaves 2 between badge and letters, so lowering that padding makes them collide.
 */
const styles = StyleSheet.create({
  thumbnail: { alignItems: 'center' },
  noBorder: { borderWidth: 0 },
  label: {
    justifyContent: 'center',
    width: 44,
    borderRadius: 4,
    alignSelf: 'center',
    marginTop: 10,
    marginBottom: -8,
    zIndex: 1,
  },
  // The style's own line is drawn for letters more than twice as high.
  title: { ...typo.h1, fontSize: 22, lineHeight: 26, color: colors.black_100, paddingVertical: 10 },
  subTitle: {
    ...bodyFont,
    fontSize: 15,
    lineHeight: 16,
    letterSpacing: -0.29,
    color: colors.gray.dark,
    marginTop: 2,
  },
  description: {
    ...bodyFont,
    fontSize: 16,
    lineHeight: 21,
    letterSpacing: -0.31,
    color: colors.black_200,
    paddingTop: 12,
  },
  descriptionBox: { marginTop: 2 },
});
