import { DrawerActions, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { system } from '@/platform/system';
import type { RootState } from '@/store/store';
import { useGround } from '@/theme/ground';
import { size } from '@/theme/size';
import { Avatar } from '../avatars/Avatar';
import { Touchable } from '../primitives/Touchable';
import { HeaderActions } from './HeaderActions';
import { type HeaderTheme, headerLook, headerThemeOn } from './headerThemes';
import { NavBarTop } from './NavBarTop';
import type { Accessory } from './TopNavigation';
import { WalletBalance } from './WalletBalance';

export interface HeaderNavigationProps {
  theme?: HeaderTheme;
  /** A back control on the left instead of the member's picture and balance. */
  isGoBack?: boolean;
  goBackElement?: Accessory;
  backAction?: () => void;
  /** `leftElement` on the left instead of the member's picture and balance. */
  hideWallet?: boolean;
  leftElement?: Accessory;
  title?: ReactNode;
  /** In place of the title. */
  centerElement?: ReactNode;
  centerElementStyle?: StyleProp<ViewStyle>;
  /** Shown only when there is no title. */
  topCenterElement?: ReactNode;
  /** The whole right side. */
  rightElement?: ReactNode;
  rightElementStyle?: StyleProp<ViewStyle>;
  /** Before the buttons of the right side. */
  rightElementSecondary?: ReactNode;
  /** Spaces the buttons of the right side. It adds none. */
  drawer?: boolean;
  hasHelp?: boolean;
  helpElement?: ReactNode;
  hasQuestion?: boolean;
  /** The invitation beside the question button. */
  hasFiveDollar?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the back button; on white of the other buttons too. */
  buttonBackgroundColor?: string;
}

/** The top row of the app's headers. */
export function HeaderNavigation({
  theme: ownTheme,
  isGoBack = false,
  goBackElement,
  backAction,
  hideWallet = false,
  leftElement,
  title,
  centerElement,
  centerElementStyle,
  topCenterElement,
  rightElement,
  rightElementStyle,
  rightElementSecondary,
  drawer = true,
  hasHelp = false,
  helpElement,
  hasQuestion = false,
  hasFiveDollar = true,
  containerStyle,
  buttonBackgroundColor,
}: HeaderNavigationProps) {
  const ground = useGround();
  const theme = ownTheme ?? headerThemeOn[ground.name];
  const look = headerLook(theme, buttonBackgroundColor);

  let left: Accessory;
  if (isGoBack) left = goBackElement;
  // An empty element, or the bar would draw its back button.
  else if (hideWallet) left = leftElement ?? <View />;
  else left = <Member look={look} />;

  return (
    <NavBarTop
      alignment="center"
      goBackAction={backAction}
      titleStyle={look.textColor && { color: look.textColor }}
      title={centerElement ? <View style={centerElementStyle}>{centerElement}</View> : title}
      accessoryLeft={left}
      accessoryLeftStyle={buttonBackgroundColor ? { backgroundColor: buttonBackgroundColor } : undefined}
      accessoryCenter={topCenterElement}
      accessoryRight={
        rightElement ? (
          <View style={rightElementStyle}>{rightElement}</View>
        ) : (
          <HeaderActions
            theme={theme}
            look={look}
            isSpaced={drawer}
            first={rightElementSecondary}
            hasHelp={hasHelp}
            helpElement={helpElement}
            hasQuestion={hasQuestion}
            hasFiveDollar={hasFiveDollar}
          />
        )
      }
      containerStyle={[styles.row, containerStyle]}
    />
  );
}

function Member({ look }: { look: ReturnType<typeof headerLook> }) {
  const account = useSelector((state: RootState) => state.user.user.selectedAccount);
  const picture = useSelector((state: RootState) => state.socialNetwork.user?.avatarUrl);
  const navigation = useNavigation();
  const openMenu = () => {
    navigation.dispatch(DrawerActions.openDrawer());
    system.dismissKeyboard();
  };
  return (
    <View style={styles.member}>
      <Touchable accessibilityLabel="Menu" hitSlop={7} onPress={openMenu}>
        <Avatar
          firstName={account?.displayName}
          useZeltoAvatar={!account?.displayName}
          userId={account?.accountId}
          uri={picture}
          size={30}
          containerStyle={styles.avatar}
        />
      </Touchable>
      <WalletBalance
        theme={{
          buttonStyle: { backgroundColor: look.fill },
          textStyle: look.textColor && { color: look.textColor },
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The room above is a margin: a title is centred in the row with its padding, and would stand higher than the buttons.
  row: {
    marginTop: size.fixed.extraSmall,
    paddingHorizontal: 0,
    paddingVertical: 0,
    backgroundColor: 'transparent',
  },
  member: { flexDirection: 'row', alignItems: 'center' },
  avatar: { marginRight: size.fixed.extraSmall },
});
