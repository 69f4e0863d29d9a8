/*
 * Draws a header bar in three parts: a back chevron, a title and a menu button, each replaceable
 * by the caller. ZeltoHeader is a function so that it can call the useNavigation hook, which a
 * class cannot; it hands the result to HeaderBar, whose handlers go back or open the drawer.
 */
import {
  DrawerActions,
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { Component, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { colors } from '@/theme/colors';
import { scaleHeight, scaleWidth } from '@/theme/scale';
import { greys } from '@/theme/shades';
import { typo } from '@/theme/typo';
import { fontScale, IS_IOS } from '@/utils/device';
import { ButtonChevron } from '../buttons/ButtonChevron';
import { Icon } from '../icons/Icon';
import { Text } from '../primitives/Text';
import { Touchable } from '../primitives/Touchable';

export interface ZeltoHeaderProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** In place of the back chevron, the title and the menu button. */
  leftComponent?: ReactNode;
  /**
   * Replaces the title and is shown even when hideCenter is set. A falsy value such as null counts
   * as not given, so the title comes back.
   */
  centerComponent?: ReactNode;
  rightComponent?: ReactNode;
  /**
   * The three hide settings drop only the default content of their part. A component passed for
   * the same part still appears.
   */
  hideLeft?: boolean;
  hideCenter?: boolean;
  hideRight?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The header bar of the first-generation screens. */
export function ZeltoHeader(props: ZeltoHeaderProps) {
  // The navigation object comes after the spread, so nothing in the props can replace it.
  return <HeaderBar {...props} navigation={useNavigation()} />;
}

class HeaderBar extends Component<ZeltoHeaderProps & { navigation: NavigationProp<ParamListBase> }> {
  /**
   * The handlers are arrow functions held in fields: they keep their `this` when passed as
   * onPress, and stay the same function between renders.
   */
  goBack = () => this.props.navigation.goBack();
  popTop = () => this.props.navigation.dispatch(StackActions.popToTop());
  /**
   * The action is answered by a drawer navigator above this screen, so the menu button needs one
   * among the parents.
   */
  rightComponentPress = () => this.props.navigation.dispatch(DrawerActions.openDrawer());

  override render() {
    const { title, titleStyle, leftComponent, centerComponent, rightComponent, containerStyle } = this.props;
    const { hideLeft, hideCenter, hideRight } = this.props;
    // The three outer views are drawn even when their content is hidden. Leaving out an empty one
    // would shift the title off centre.
    return (
      <View style={[styles.bar, containerStyle]}>
        <View style={styles.left}>
          {leftComponent ||
            (!hideLeft && (
              <ButtonChevron
                direction="left"
                size="large"
                accessibilityLabel="Back"
                onPress={this.goBack}
                style={styles.hugging}
              />
            ))}
        </View>
        <View style={styles.centre}>
          {centerComponent ||
            (!hideCenter && (
              <Text accessibilityRole="header" numberOfLines={1} style={[typo.h4, styles.title, titleStyle]}>
                {title}
              </Text>
            ))}
        </View>
        <View style={styles.right}>
          {rightComponent ||
            (!hideRight && (
              <Touchable accessibilityLabel="Menu" onPress={this.rightComponentPress}>
                <Icon type="MaterialCommunityIcons" name="menu" size={26} color={greys.menuIcon} />
              </Touchable>
            ))}
        </View>
      </View>
    );
  }
}

/**
 * The sides take one share each and the middle two: 380 points inside the padding split into 95,
 * 190 and 95. Equal sides keep the title centred however wide their contents are, and a long title
 * is cut to one line within its share.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    minHeight: scaleHeight(40),
    paddingVertical: scaleHeight(5),
    paddingHorizontal: scaleWidth(10),
    backgroundColor: colors.white,
  },
  left: { flex: 1 },
  centre: { flex: 2, alignItems: 'center' },
  right: { flex: 1, alignItems: 'flex-end', justifyContent: 'center' },
  hugging: { alignSelf: 'flex-start', marginTop: 0 },
  title: { color: colors.darkGrey, paddingTop: fontScale(IS_IOS ? 4.5 : 3.5) },
});
