import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { useGround } from '@/theme/ground';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { BackButton } from '../buttons/BackButton';
import { Button, type ButtonProps } from '../buttons/Button';
import { buttonSizes } from '../buttons/buttonSizes';
import { useHeadingRef } from '../primitives/headings';
import { TopNavigation, type TopNavigationProps } from './TopNavigation';

export interface NavBarTopProps extends Omit<TopNavigationProps, 'title' | 'subtitle'> {
  /** A text stays on one line, or on two where the phone's letters are larger. Shown only without a centre accessory. */
  title?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  /** "center" leaves less room for the title, and more for what stands beside it. */
  alignment?: string;
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;
  accessoryLeftStyle?: StyleProp<ViewStyle>;
  /** What the back button does instead of going back. */
  goBackAction?: unknown;
  /** A small button on the right. */
  buttonAction?: ButtonProps;
  hasHelp?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Has no effect. */
  iconStyle?: StyleProp<ViewStyle>;
}

/** The bar of pushed screens: back, a title, and room for one action. */
export function NavBarTop({
  title,
  titleStyle,
  alignment,
  subtitle,
  subtitleStyle,
  accessoryLeft,
  accessoryLeftStyle,
  goBackAction,
  accessoryCenter,
  accessoryRight,
  buttonAction,
  hasHelp = false,
  containerStyle,
  iconStyle: _noEffect,
  ...rest
}: NavBarTopProps) {
  const ground = useGround();
  const { fontScale } = useWindowDimensions();
  const headingRef = useHeadingRef(true, undefined);
  const maxWidth = alignment === 'center' ? 175 : 250;
  const showsTitle = !accessoryCenter;
  return (
    <TopNavigation
      accessoryLeft={
        accessoryLeft ?? (
          <BackButton
            onPress={typeof goBackAction === 'function' ? () => goBackAction() : undefined}
            style={[styles.back, accessoryLeftStyle]}
          />
        )
      }
      accessoryCenter={title || subtitle ? undefined : accessoryCenter}
      accessoryRight={accessoryRight ?? <Action hasHelp={hasHelp} action={buttonAction} />}
      title={
        showsTitle &&
        (typeof title === 'string' && title ? (
          <Text
            ref={headingRef}
            accessibilityRole="header"
            numberOfLines={fontScale > 1 ? 2 : 1}
            ellipsizeMode="tail"
            style={[typo.h8, { maxWidth, color: ground.text }, fontScale > 1 && styles.twoLines, titleStyle]}
          >
            {title}
          </Text>
        ) : (
          title
        ))
      }
      subtitle={
        showsTitle &&
        !!subtitle && (
          <Text
            numberOfLines={1}
            ellipsizeMode="middle"
            style={[styles.subtitle, { maxWidth, color: ground.secondaryText }, subtitleStyle]}
          >
            {subtitle}
          </Text>
        )
      }
      style={[styles.bar, { backgroundColor: ground.page }, containerStyle]}
      {...rest}
    />
  );
}

function Action({ hasHelp, action }: { hasHelp: boolean; action?: ButtonProps }) {
  const navigation = useNavigation();
  if (hasHelp) {
    return (
      <Button
        widthAuto
        size="small"
        theme="black_500_bg"
        title="Help"
        textStyle={typo.b3}
        containerStyle={styles.action}
        onPress={() => navigation.navigate('Support')}
      />
    );
  }
  if (action?.icon)
    return <Button isRound widthAuto size="small" containerStyle={styles.action} {...action} />;
  if (action?.title) {
    return (
      <Button
        widthAuto
        size="small"
        theme="black"
        containerStyle={[styles.action, besideBack(action)]}
        {...action}
      />
    );
  }
  return null;
}

const BACK_HEIGHT = 30;

/** A large button does not make the bar higher than on other pages, and a bare text ends at the page's margin. */
function besideBack({ size: name = 'small', theme }: ButtonProps): ViewStyle {
  const { height, paddingHorizontal } = buttonSizes[name];
  return {
    marginVertical: Math.min(0, (BACK_HEIGHT - height) / 2),
    marginRight: theme?.endsWith('_text') ? -paddingHorizontal : 0,
  };
}

const styles = StyleSheet.create({
  // The second one takes the room above and below, or it would be cut.
  twoLines: { marginVertical: -10 },
  // Every page gets the same margin from here, so that the way back stands in one place.
  bar: { paddingVertical: size.fixed.extraSmall, paddingHorizontal: size.fixed.regular },
  subtitle: { ...typo.h4, marginLeft: 5 },
  back: { padding: 7 },
  // Lower than the back button, and in line with it.
  action: { alignSelf: 'center' },
});
