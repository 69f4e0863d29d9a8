import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import { useDrawerStatus } from '@react-navigation/drawer';
import { Fragment } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { intercom } from '@/api/helpCentre';
import { openExternal } from '@/api/openExternal';
import { HomeArticlesFlatList } from '@/components/articles/HomeArticlesFlatList';
import { Avatar } from '@/components/avatars/Avatar';
import { CircleButton } from '@/components/buttons/CircleButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Divider } from '@/components/dividers/Divider';
import { PlaceholderGraidnet } from '@/components/gradients/PlaceholderGraidnet';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { Icon } from '@/components/icons/Icon';
import { logos } from '@/components/images';
import { ForwardCircle } from '@/components/lists/ForwardCircle';
import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { PageFooter } from '@/components/page/PageFooter';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { SmartContainer } from '@/components/scrolling/SmartContainer';
import { withScheme } from '@/components/web/siteAddress';
import { settings } from '@/constants/settings';
import { useStoreAwareRedirects } from '@/hooks/funding/useStoreAwareRedirects';
import { profileOf } from '@/hooks/social/profileOf';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { BottomFade } from './BottomFade';
import { drawerRoutes } from './menuEntries';
import { PermissionsCheck } from './PermissionsCheck';
import { useMenuData } from './useMenuData';

const HEADER_AND_FOOTER = 150;

/** The member's menu. It is drawn from the start, so whatever costs something waits until it is open. */
export function DrawerMenu({ navigation }: Pick<DrawerContentComponentProps, 'navigation'>) {
  const isOpen = useDrawerStatus() === 'open';
  const { profile, account, balance, activeAlphaCampaignNames } = useMenuData(isOpen);
  const { accountsAndCards } = useStoreAwareRedirects();
  const scrollOffset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollOffset.set(contentOffset.y);
  });

  function handleNavigateWithCloseDrawer(routeName: string, params?: object) {
    if (routeName === 'AccountsAndCards') {
      accountsAndCards({ ...params, returnRoute: { route: 'DrawerNav', params: {} } });
      return;
    }
    navigation.navigate(routeName, params);
    navigation.closeDrawer();
  }

  return (
    <PageSafeArea style={[styles.page, !isOpen && styles.closed]}>
      {isOpen && <PermissionsCheck />}
      <NavBarTop
        alignment="center"
        accessoryLeft={
          <RoundedButton
            presentation="dynamic"
            theme="simple1"
            size="button3"
            backgroundColor={yellow}
            buttonText="Help"
            onPress={() => void intercom.showMessenger()}
          />
        }
        accessoryRight={
          <CircleButton
            size="md"
            backgroundColor={black_100}
            accessibilityLabel="Close menu"
            onPress={() => navigation.closeDrawer()}
            style={styles.close}
          >
            <Icon type="MaterialIcons" name="close" size={18} color={white} />
          </CircleButton>
        }
      />
      <View style={styles.body}>
        <SmartContainer
          animated
          offset={HEADER_AND_FOOTER}
          onScroll={onScroll}
          scrollEventThrottle={16}
          containerStyle={styles.content}
        >
          <View style={styles.entries}>
            <Touchable
              accessibilityRole="button"
              onPress={() => handleNavigateWithCloseDrawer('Wallet')}
              style={styles.balance}
            >
              <Text style={[typo.p4, styles.caption]}>Available balance</Text>
              <View style={[layout.row.init, layout.row.vCenter]}>
                {balance === undefined ? (
                  <PlaceholderGraidnet style={styles.unknownBalance} />
                ) : (
                  <Text style={typo.h3}>{formatCurrency(balance)}</Text>
                )}
                <ForwardCircle style={styles.arrow} />
              </View>
            </Touchable>
            <MenuButtonItem
              borderBottom
              title={account?.displayName || 'My Profile'}
              subtitle={profile?.username ? `@${profile.username}` : 'View & Edit Profile'}
              leftElement={
                account?.displayName ? (
                  <Avatar
                    size={40}
                    firstName={account.displayName}
                    userId={account.accountId}
                    uri={profile?.avatarUrl}
                    containerStyle={styles.avatar}
                  />
                ) : undefined
              }
              onPress={() => handleNavigateWithCloseDrawer(...profileOf(profile?.userId))}
            />
            {drawerRoutes.map(({ title, subtitle, navigation: { routeName } }, index) => (
              <Fragment key={title}>
                {index > 0 && <Divider reset />}
                <MenuButtonItem
                  title={title}
                  subtitle={subtitle}
                  subtitleStyle={styles.wholeSubtitle}
                  subtitleProps={{ numberOfLines: null }}
                  onPress={() => handleNavigateWithCloseDrawer(routeName)}
                />
              </Fragment>
            ))}
            {activeAlphaCampaignNames.length > 0 && (
              <>
                <Divider reset />
                <MenuButtonItem
                  title="Alpha features"
                  subtitle="Access Features in alpha"
                  onPress={() =>
                    navigation.navigate('AlphaFeatures', { alphaFeaturesData: { activeAlphaCampaignNames } })
                  }
                />
              </>
            )}
            <Divider reset />
          </View>
          <Text accessibilityRole="header" style={styles.heading}>
            How it works
          </Text>
          <View style={styles.articles}>
            <HomeArticlesFlatList />
          </View>
        </SmartContainer>
        <BottomFade scrollOffset={scrollOffset} />
      </View>
      <PageFooter hasGradient containerStyle={styles.footer}>
        <logos.Zelto style={styles.logo} />
        <RoundedButton
          presentation="light-no-border"
          size="button4"
          buttonText="Terms of Use"
          onPress={() => void openExternal(withScheme(`${settings.siteHost}/fine-print/`))}
        />
        <RoundedButton
          presentation="dynamic"
          theme="simple1"
          size="button3"
          backgroundColor={yellow}
          buttonText="Accounts"
          onPress={() => navigation.navigate('AccountSelector')}
        />
      </PageFooter>
    </PageSafeArea>
  );
}

const { black_100, white, yellow } = colors.quarla.functional;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  // A browser leaves the closed menu where the keyboard and screen readers find it. A phone takes it away itself.
  closed: { visibility: 'hidden', transitionProperty: 'visibility', transitionDelay: '0.3s' } as ViewStyle,
  close: { padding: 0 },
  body: { flex: 1 },
  content: { paddingBottom: size.fixed.large },
  entries: { paddingHorizontal: size.fixed.regular },
  balance: { paddingVertical: size.fixed.small },
  unknownBalance: { width: 120, height: 30, borderRadius: 15 },
  caption: { color: colors.secondaryText },
  arrow: { marginLeft: size.fixed.extraSmall },
  avatar: { marginRight: 14 },
  wholeSubtitle: { maxWidth: '100%' },
  heading: { ...typo.h6, margin: size.fixed.regular, marginBottom: size.fixed.small },
  articles: { height: 190 },
  footer: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    paddingHorizontal: size.fixed.regular,
  },
  logo: { width: 70, height: 50 },
});
