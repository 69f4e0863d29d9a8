import type { ReactNode } from 'react';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Image, type ImageProps } from '@/components/primitives/Image';
import { Text, type TextProps } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { bodyFont } from '@/theme/fonts';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';
import type { GlyphOf } from '../icons/publishedGlyphs';
import { ForwardCircle } from './ForwardCircle';
import { Row } from './Row';

export interface MenuButtonItemProps {
  title?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  /** False lets a long one go on below. */
  isTitleOneLine?: boolean;
  titleInfoIcon?: () => void;
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;
  /** `{ numberOfLines: undefined }` lifts the one-line limit. */
  subtitleProps?: Omit<TextProps, 'numberOfLines'> & { numberOfLines?: number | null };
  /** Shows the icon disc in front of the texts, in place of `leftElement`. */
  hasIcon?: boolean;
  iconImage?: ImageProps['source'];
  /** A Feather icon, for a disc without a picture. */
  icon?: GlyphOf<'Feather'>;
  iconStyle?: StyleProp<ImageStyle>;
  iconBackgroundColor?: string;
  leftElement?: ReactNode;
  rightElement?: ReactNode;
  showRightActionIcon?: boolean;
  borderBottom?: boolean;
  isDisabled?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const { black_100, black_200, black_500 } = colors.quarla.functional;

/** The menu row of settings screens and action sheets. */
export function MenuButtonItem({
  title,
  titleStyle,
  isTitleOneLine = true,
  titleInfoIcon,
  subtitle,
  subtitleStyle,
  subtitleProps,
  hasIcon = false,
  iconImage,
  icon,
  iconStyle,
  iconBackgroundColor = black_500,
  leftElement,
  rightElement,
  showRightActionIcon = true,
  borderBottom = false,
  isDisabled = false,
  onPress,
  style,
}: MenuButtonItemProps) {
  const disc = (
    <View style={[styles.disc, { backgroundColor: iconBackgroundColor }]}>
      {iconImage ? (
        <Image source={iconImage} style={[styles.discImage, iconStyle]} />
      ) : (
        <Icon type="Feather" name={icon} style={iconStyle as StyleProp<TextStyle>} />
      )}
    </View>
  );
  return (
    <Row
      onPress={onPress}
      disabled={isDisabled}
      activeOpacity={isDisabled ? 1 : 0.8}
      containerStyle={[styles.row, borderBottom && styles.rule, style]}
      left={hasIcon ? disc : leftElement}
      right={
        <>
          {rightElement}
          {showRightActionIcon ? <ForwardCircle style={styles.circle} /> : null}
        </>
      }
    >
      <View style={[layout.row.init, layout.row.vCenter]}>
        <Text numberOfLines={isTitleOneLine ? 1 : undefined} style={[styles.title, titleStyle]}>
          {title}
        </Text>
        {titleInfoIcon ? (
          <Icon
            type="Zelto"
            name="InfoOutline"
            aria-label={`About ${title}`}
            size={13}
            color={black_100}
            onPress={titleInfoIcon}
            containerStyle={styles.infoIcon}
          />
        ) : null}
      </View>
      {subtitle ? (
        <Text numberOfLines={1} {...(subtitleProps as TextProps)} style={[styles.subtitle, subtitleStyle]}>
          {subtitle}
        </Text>
      ) : null}
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', justifyContent: 'space-between', paddingVertical: 13 },
  rule: { borderBottomWidth: 1, borderBottomColor: black_500 },
  disc: { width: 37, height: 37, borderRadius: 37, marginRight: 14, ...layout.center },
  discImage: { width: 22, height: 22 },
  title: { ...typo.title6, maxWidth: '100%', flexShrink: 1 },
  infoIcon: { marginLeft: 2, marginTop: 2 },
  subtitle: { ...bodyFont, marginTop: 4, color: black_200, maxWidth: 250 },
  circle: { marginLeft: 10 },
});
