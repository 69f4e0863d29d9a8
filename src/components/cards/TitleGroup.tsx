import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { bodyFont } from '@/theme/fonts';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';

export interface TitleGroupProps extends ViewProps {
  superTitle?: string;
  superTitleStyle?: StyleProp<TextStyle>;
  superTitleContainerStyle?: StyleProp<ViewStyle>;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  subTitle?: string;
  subTitleStyle?: StyleProp<TextStyle>;
  subTitleContainerStyle?: StyleProp<ViewStyle>;
  /** A link to the terms before the subtitle. */
  hasTerm?: boolean;
  termTitle?: string;
  termsAction?: () => void;
  alignRight?: boolean;
  /** From the bottom up: the subtitle first. */
  reverse?: boolean;
}

export function TitleGroup({
  superTitle,
  superTitleStyle,
  superTitleContainerStyle,
  title,
  titleStyle,
  titleContainerStyle,
  subTitle,
  subTitleStyle,
  subTitleContainerStyle,
  hasTerm = false,
  termTitle = 'Terms',
  termsAction,
  alignRight = false,
  reverse = false,
  style,
  ...rest
}: TitleGroupProps) {
  return (
    <View style={[reverse && layout.column.reverse, style]} {...rest}>
      {superTitle ? (
        <View style={superTitleContainerStyle}>
          <Text right={alignRight} style={[styles.superTitle, superTitleStyle]}>
            {superTitle}
          </Text>
        </View>
      ) : null}
      {title ? (
        <View style={titleContainerStyle}>
          <Text right={alignRight} style={[typo.title5, titleStyle]}>
            {title}
          </Text>
        </View>
      ) : null}
      <View style={[layout.row.init, subTitleContainerStyle]}>
        {hasTerm ? (
          <Touchable accessibilityRole="link" onPress={termsAction} style={styles.terms}>
            <Text style={styles.termsText}>{termTitle}</Text>
            <View style={styles.separator} />
          </Touchable>
        ) : null}
        {subTitle ? (
          <Text right={alignRight} style={[styles.subTitle, subTitleStyle]}>
            {subTitle}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  superTitle: bodyFont,
  subTitle: { ...bodyFont, fontSize: 14, letterSpacing: -0.33, flex: 1 },
  terms: { ...layout.row.init, ...layout.row.vCenter },
  termsText: { ...typo.label2, color: colors.primary.color1, textDecorationLine: 'underline' },
  separator: {
    height: 14,
    marginHorizontal: 5,
    marginTop: 2,
    borderRightWidth: 1,
    borderRightColor: colors.gray.medium,
  },
});
