import { Fragment, useState } from 'react';
import { StyleSheet } from 'react-native';
import { settings } from '@/constants/settings';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { Text } from '../primitives/Text';
import { ZeltoWebView } from './ZeltoWebView';

interface DocumentLinksProps {
  /** Each with its path on our web site. */
  documents: readonly { title: string; path: string }[];
}

/** "See the terms, and the policy": what a member is about to accept, to read in full over the page. */
export function DocumentLinks({ documents }: DocumentLinksProps) {
  const [path, setPath] = useState('');
  const last = documents.length - 1;
  const between = (index: number) => (index < last ? ', ' : last > 1 ? ', and ' : ' and ');
  return (
    <>
      <Text center style={styles.text}>
        See{' '}
        {documents.map((document, index) => (
          <Fragment key={document.path}>
            {index > 0 && between(index)}
            <Text role="link" onPress={() => setPath(document.path)} style={styles.link}>
              {document.title}
            </Text>
          </Fragment>
        ))}
      </Text>
      <ZeltoWebView visible={!!path} url={path && settings.siteHost + path} close={() => setPath('')} />
    </>
  );
}

const styles = StyleSheet.create({
  text: { ...typo.p5, color: colors.secondaryText },
  link: { ...typo.p5Bold, textDecorationLine: 'underline' },
});
