/*
 * Draws a card as a row: an optional picture, then a column with title, subtitle and a row of
 * buttons. Each part is left out, along with its container, when its value is missing or empty.
 * Callers adjust it through style props that are laid over the defaults, and through button props
 * that are spread last and replace them.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Thumbnail, type ThumbnailProps } from '@/components/avatars/Thumbnail';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { bodyFont } from '@/theme/fonts';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';

/**
 * Everything is optional, and an empty card is still a row with an empty column in it. A container
 * style has no effect while the part it belongs to is not drawn.
 */
export interface ActionCardProps {
  thumbnail?: ThumbnailProps['uri'];
  thumbnailContainer?: StyleProp<ViewStyle>;
  title?: string;
  titleContainer?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subTitle?: string;
  subTitleContainer?: StyleProp<ViewStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
  /** A button shows only with its handler. */
  primaryButtonOnPress?: () => void;
  /**
   * The default text stands in only for undefined. An empty string is passed on to the button as
   * it is.
   */
  primaryButtonTitle?: string;
  /**
   * Spread after the card's own props, so each key given here replaces the default whole. A
   * `containerStyle`, for example, drops the minimum width of 95 and the right margin of 10
   * instead of adding to them. An `onPress` here replaces the handler, but cannot make the button
   * appear without `primaryButtonOnPress`.
   */
  primaryButtonProps?: ButtonProps;
  secondaryButtonOnPress?: () => void;
  secondaryButtonTitle?: string;
  /**
   * Works as for the primary button. Here a new `textStyle` also loses the left padding that goes
   * with the disc, and a new `containerStyle` loses the rim.
   */
  secondaryButtonProps?: ButtonProps;
  /**
   * Belongs to the row around both buttons, which is there as soon as one of them has its handler.
   */
  actionPanelStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A thumbnail beside texts and up to two buttons. */
export function ActionCard({
  thumbnail,
  thumbnailContainer,
  title,
  titleContainer,
  titleStyle,
  subTitle,
  subTitleContainer,
  subTitleStyle,
  primaryButtonOnPress,
  primaryButtonTitle = 'Play it',
  primaryButtonProps,
  secondaryButtonOnPress,
  secondaryButtonTitle = 'Share it',
  secondaryButtonProps,
  actionPanelStyle,
  containerStyle,
}: ActionCardProps) {
  // The conditions end in `null` instead of using `&&`, because an empty title would otherwise
  // leave a bare string in a view, and React Native wants strings inside a text component.
  return (
    <View style={[styles.card, containerStyle]}>
      {thumbnail ? (
        <View style={[styles.thumbnail, thumbnailContainer]}>
          <Thumbnail uri={thumbnail} size={90} hasBorder={false} />
        </View>
      ) : null}
      <View style={styles.column}>
        {title ? (
          <View style={[styles.title, titleContainer]}>
            <Text style={[typo.title3, titleStyle]}>{title}</Text>
          </View>
        ) : null}
        {subTitle ? (
          <View style={subTitleContainer}>
            <Text style={[styles.subTitle, subTitleStyle]}>{subTitle}</Text>
          </View>
        ) : null}
        {primaryButtonOnPress || secondaryButtonOnPress ? (
          <View style={[styles.buttons, actionPanelStyle]}>
            {primaryButtonOnPress ? (
              <Button
                size="small"
                widthAuto
                title={primaryButtonTitle}
                textStyle={typo.button2}
                containerStyle={styles.button}
                onPress={primaryButtonOnPress}
                {...primaryButtonProps}
              />
            ) : null}
            {secondaryButtonOnPress ? (
              <Button
                size="small"
                theme="gray"
                outline
                widthAuto
                title={secondaryButtonTitle}
                textStyle={[typo.button2, styles.besideDisc]}
                containerStyle={[styles.button, styles.rim]}
                leftElement={
                  <View style={styles.disc}>
                    <Icon type="FontAwesome" name="mail-forward" size={12} color={colors.basic.white} />
                  </View>
                }
                leftElementContainerStyle={styles.discPlace}
                onPress={secondaryButtonOnPress}
                {...secondaryButtonProps}
              />
            ) : null}
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * `flexShrink` lets the column give way, so that long texts wrap beside the picture instead of
 * running out of the row. The disc's radius is half its side of 22, so the two have to change
 * together. The right margin of 10 is on both buttons, which keeps them apart and also leaves 10
 * points after the last one.
 */
const styles = StyleSheet.create({
  card: { ...layout.row.init, ...layout.row.vCenter },
  column: { flexShrink: 1 },
  thumbnail: { marginRight: 15 },
  title: { marginBottom: 3 },
  subTitle: { ...bodyFont, fontSize: 16, letterSpacing: -0.51, color: colors.black_200 },
  buttons: { ...layout.row.init, ...layout.row.vCenter, marginTop: 15 },
  button: { minWidth: 95, marginRight: 10 },
  rim: { borderWidth: 1, borderColor: colors.gray.medium },
  besideDisc: { paddingLeft: 15 },
  discPlace: { left: 2 },
  disc: { ...layout.center, width: 22, height: 22, borderRadius: 11, backgroundColor: colors.gray.dark },
});
