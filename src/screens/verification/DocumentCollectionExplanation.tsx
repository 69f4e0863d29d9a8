/*
 * Explains why the member is asked for proof of identity, with a link to a help article and a
 * button that goes back. The route's title does two jobs: it is the heading, and it selects an
 * extra paragraph about how the document or number is used. Nothing is loaded or stored.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { HelpCenterArticle, intercom } from '@/api/helpCentre';
import { Button } from '@/components/buttons/Button';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { EncryptionNotice } from './EncryptionNotice';

export interface DocumentCollectionExplanationParams {
  title?: string;
}

/** What is said besides, under the titles that name what was asked for. */
const promises: Record<string, string | undefined> = {
  'Why do you need my ID?':
    'Your documents are safely encrypted and only used for regulatory identification purposes — nothing else.',
  'Why do you need my SSN?':
    'Your SSN/ITIN is encrypted and is only used for regulatory identification purposes — nothing else',
};

/** Says why a member has to show documents. */
export function DocumentCollectionExplanation() {
  const navigation = useNavigation();
  const { title } = useRoute<'DocumentCollectionExplanation'>().params ?? {};
  // The match is exact, so rewording a title where the page is opened silently drops its
  // paragraph. Without a title nothing is found, the paragraph is left out and the general heading
  // appears.
  const promise = promises[title ?? ''];

  // The footer stands outside the scroll view, so the notice and the button stay in sight however
  // long the text gets with large type.
  return (
    <PlainPage alignment="center">
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={typo.h3}>
          {title || 'Why do you need my information?'}
        </Text>
        <Text style={typo.p4}>
          In order to accept payments, we just need to make 100% sure that you are you. As we're a financial
          service, we have to comply with
          <Text
            role="link"
            onPress={() => intercom.showArticle(HelpCenterArticle.WHY_NEED_GOVERNMENT_ID)}
            style={styles.link}
          >
            {' KYC and AML requirements.'}
          </Text>
        </Text>
        {!!promise && <Text style={typo.p4}>{promise}</Text>}
      </ScrollView>
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        <EncryptionNotice />
        <Button theme="primary2" title="Got it" onPress={() => navigation.goBack()} />
      </SafeAreaView>
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: size.fixed.regular, padding: size.fixed.regular },
  link: { color: colors.linkText },
  footer: { padding: size.fixed.regular },
});
