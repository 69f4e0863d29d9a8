/*
 * Shows a web page under a header, with the address and title taken from the route. As long as
 * there is no error and isSitePage accepts the address, PageView draws it. Otherwise a button
 * offers to open it in the browser, provided that isSitePage or isSecure accepts it, and failing
 * that a sentence says that it cannot be opened. An error from PageView sets the state and so
 * leads from the page to the button.
 */
import { Component } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { openExternal } from '@/api/openExternal';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';
import { Button } from '../buttons/Button';
import { ZeltoHeader } from '../dividers/ZeltoHeader';
import { Text } from '../primitives/Text';
import { PageView } from './PageView';
import { isSecure, isSitePage } from './siteAddress';

interface Props {
  route: { params?: { url?: string; title?: string } };
}

interface State {
  url: string;
  title?: string;
  error: boolean;
}

/** One of our web pages as a screen. What cannot be shown here, the browser can. */
export class NativeWebViewer extends Component<Props, State> {
  /**
   * Read once, when the screen is created: later changes to the route's parameters do not reach
   * the state.
   */
  override state: State = {
    url: String(this.props.route.params?.url ?? ''),
    title: this.props.route.params?.title,
    error: false,
  };

  /**
   * Nothing sets error back, so the page is not tried again while this screen stays mounted. As an
   * arrow function it keeps its this when PageView calls it.
   */
  renderErrorButton = () => this.setState({ error: true });

  override render() {
    const { url, title, error } = this.state;
    return (
      <SafeAreaView style={styles.screen}>
        <ZeltoHeader title={title} hideRight />
        {!error && isSitePage(url) ? (
          <View style={styles.page}>
            <PageView startInLoadingState address={url} onError={this.renderErrorButton} />
          </View>
        ) : (
          <View style={styles.instead}>
            {isSitePage(url) || isSecure(url) ? (
              <Button widthAuto title="Open in browser" onPress={() => openExternal(url)} />
            ) : (
              <Text style={typo.p3}>This page cannot be opened.</Text>
            )}
          </View>
        )}
      </SafeAreaView>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', backgroundColor: 'white' },
  page: { flex: 1, width: Dimensions.get('window').width, maxWidth: '100%' },
  instead: { ...layout.center, flex: 1 },
});
