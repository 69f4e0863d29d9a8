import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { intercom } from '@/api/helpCentre';
import { Button } from '@/components/buttons/Button';
import { Icon } from '@/components/icons/Icon';
import { Page } from '@/components/page/Page';
import { PageFooter } from '@/components/page/PageFooter';
import { Text } from '@/components/primitives/Text';
import { useAuth } from '@/hooks';
import { NavigationService } from '@/navigation/NavigationService';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const ICON_SIZE = 75;

/** What a member sees instead of the home page while the account is paused. */
export function FailedAccountScreen() {
  const { logoutUser } = useAuth();
  const userId = useSelector(({ user }: RootState) => user.user.userId);

  // Several places open this screen, and one of them may come late: after the member has logged out.
  useEffect(() => {
    if (!userId) void NavigationService.reset('Entry');
  }, [userId]);

  return (
    <Page>
      <SafeAreaView style={styles.fill}>
        <ScrollView contentContainerStyle={styles.content} alwaysBounceVertical={false}>
          <Icon type="MaterialIcons" name="pause-circle-filled" size={ICON_SIZE} color={colors.black_100} />
          <Text center role="heading" style={typo.h1}>
            Account Paused
          </Text>
          <Text center style={typo.s1}>
            Your options:
          </Text>
          <Text center style={typo.p3}>
            You can request to have your account reactivated or close your account permanently.
          </Text>
        </ScrollView>
        <PageFooter containerStyle={styles.footer}>
          <Button
            title="Request account reactivation"
            theme="primary2"
            onPress={() => intercom.showMessenger()}
          />
          <Button title="Logout" theme="primary1" onPress={() => logoutUser()} />
          <View style={styles.close}>
            <Text center role="button" style={typo.p5} onPress={() => intercom.showMessenger()}>
              {'Permanently '}
              <Text style={styles.underlined}>close account</Text>
            </Text>
          </View>
        </PageFooter>
      </SafeAreaView>
    </Page>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, ...layout.center, gap: size.fixed.small, padding: size.fixed.regular },
  footer: { gap: size.fixed.extraSmall },
  close: { paddingVertical: size.fixed.extraSmall },
  underlined: { fontWeight: '500', textDecorationLine: 'underline' },
});
