import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { ZeltoWebView } from '@/components/web/ZeltoWebView';
import { settings } from '@/constants/settings';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';

const agreements = {
  member: { title: 'Member terms', path: '/zelto-consumer-terms-of-use/' },
  contractor: { title: 'Independent contractor agreement', path: '/zelto-independent-promoter-terms/' },
  signature: { title: 'E-Sign Consent agreement', path: '/e-sign-consent/' },
};

/** What a new member accepts, to read in full. */
export function AgreementLinks() {
  const [path, setPath] = useState('');

  const link = ({ title, path }: (typeof agreements)['member']) => (
    <Text role="link" onPress={() => setPath(path)} style={styles.link}>
      {title}
    </Text>
  );
  return (
    <>
      <Text center style={styles.text}>
        See {link(agreements.member)}, {link(agreements.contractor)}, and {link(agreements.signature)}
      </Text>
      <ZeltoWebView visible={!!path} url={path && settings.siteHost + path} close={() => setPath('')} />
    </>
  );
}

const styles = StyleSheet.create({
  text: { ...typo.p5, color: colors.secondaryText },
  link: { ...typo.p5Bold, textDecorationLine: 'underline' },
});
