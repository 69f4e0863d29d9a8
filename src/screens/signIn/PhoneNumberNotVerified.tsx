/*
 * Shows a fixed message that asks the member to call or e-mail support, with one button that opens
 * the support screen. It keeps no state and sends no request, so nothing done here changes whether
 * the number is verified.
 */
import type { ImageSourcePropType } from 'react-native';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { MainButton } from '@/components/buttons/MainButton';
import { HeaderIcon } from '@/components/cards/HeaderIcon';
import { VerifyCardVerticalContent } from '@/components/cards/VerifyCardVerticalContent';
import { Page } from '@/components/page/Page';
import { PageFooter } from '@/components/page/PageFooter';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';

/**
 * The bundler resolves the path while building, so it has to stay a literal string. The cast gives
 * the untyped result of require the type of an image source.
 */
const stopHand = require('../../../assets/images/session/stop-hand.png') as ImageSourcePropType;

/** Where a sign-in ends while the member's phone number is not verified. Only customer support helps. */
export function PhoneNumberNotVerified() {
  const navigation = useNavigation();
  return (
    <Page>
      <SafeAreaView style={styles.fill}>
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
          <VerifyCardVerticalContent
            headerElement={<HeaderIcon thumbnail={stopHand} size={112} />}
            title="Verify your account."
            description="In order to protect your account, Zelto requests that you complete a simple phone verification. Call or email support so an agent can assist you with verification."
          />
        </ScrollView>
        <PageFooter>
          <MainButton buttonText="Contact support" onPress={() => navigation.navigate('Support')} />
        </PageFooter>
      </SafeAreaView>
    </Page>
  );
}

/**
 * flexGrow makes the content at least as tall as the scroll view, which gives the card room to be
 * centred, yet lets it scroll when large type makes it taller.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, ...layout.vCenter, padding: size.fixed.regular },
});
