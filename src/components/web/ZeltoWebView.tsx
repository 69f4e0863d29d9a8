/*
 * Shows one page of the site in a full-screen window, with a cross and the page's title in a bar
 * above it. The caller owns `visible` and learns of a press on the cross through `close`. The only
 * state held here is the title: the page view reports it through `onTitle` and the bar draws it.
 * The remaining props pass through to the page view, but the address and the title callback are
 * set after them, so a caller cannot replace either.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { scaleHeight } from '@/theme/scale';
import { greys } from '@/theme/shades';
import { ZeltoText } from '../dividers/ZeltoText';
import { Icon } from '../icons/Icon';
import { ModalWindow } from '../modals/ModalWindow';
import { PageView, type PageViewProps } from './PageView';
import { withScheme } from './siteAddress';

export interface ZeltoWebViewProps extends Omit<PageViewProps, 'address' | 'onTitle'> {
  /** A page of our web site by host and path, without the scheme. */
  url: string;
  /**
   * An empty `url` still opens the window, with the bar but no page under it.
   */
  visible: boolean;
  close: () => void;
}

/** A page of our web site over the whole screen. Only the cross closes it. */
export function ZeltoWebView({ url, visible, close, ...rest }: ZeltoWebViewProps) {
  // Empty at first, so the bar stays blank until the page reports a title.
  const [title, setTitle] = useState('');
  return (
    <ModalWindow visible={visible} animationType="slide" onRequestClose={() => {}}>
      <SafeAreaView style={styles.screen}>
        <View style={styles.bar}>
          <Icon
            type="MaterialCommunityIcons"
            name="close"
            size={scaleHeight(24)}
            aria-label="Close"
            onPress={close}
          />
          <View style={styles.address}>
            <ZeltoText numberOfLines={1} style={styles.title}>
              {title}
            </ZeltoText>
          </View>
        </View>
        {!!url && <PageView {...rest} address={withScheme(url)} onTitle={setTitle} />}
      </SafeAreaView>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: greys.webPage },
  bar: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleHeight(30),
    paddingHorizontal: scaleHeight(10),
    backgroundColor: greys.webBar,
  },
  address: {
    justifyContent: 'center',
    width: '80%',
    height: scaleHeight(22),
    marginLeft: scaleHeight(10),
    paddingHorizontal: scaleHeight(6),
    borderRadius: 6,
    backgroundColor: greys.webLine,
  },
  title: { paddingTop: 0 },
});
