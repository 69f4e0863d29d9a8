import { useState } from 'react';
import { WebView, type WebViewProps } from 'react-native-webview';
import { openExternal } from '@/api/openExternal';
import { isSitePage } from './siteAddress';

export interface PageViewProps extends Omit<WebViewProps, 'source' | 'onError'> {
  address: string;
  onTitle?: (title: string) => void;
  /** Also when the page has led to another site. Without it the view shows its own message, or nothing. */
  onError?: () => void;
}

/**
 * One of our own web pages. Links to anywhere else leave the app. What decides about addresses, files and
 * scripts comes after the caller's properties, so that none of them can loosen it.
 */
export function PageView({ address, onTitle, onError, ...rest }: PageViewProps) {
  // A redirect may arrive at a foreign page without asking first.
  const [strayed, setStrayed] = useState(false);
  const [drawing, setDrawing] = useState(1);
  if (strayed || !isSitePage(address)) return null;

  const stay = (url: string) => {
    if (isSitePage(url)) return true;
    void openExternal(url);
    return false;
  };
  const drawAnew = () => setDrawing((before) => before + 1);
  return (
    <WebView
      {...rest}
      key={drawing}
      source={{ uri: address }}
      // The view would hand addresses outside this list to the phone by itself, whatever their scheme.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => isTopFrame === false || stay(url)}
      onNavigationStateChange={({ url, title }) => {
        if (!url || url === 'about:blank' || isSitePage(url)) return onTitle?.(title);
        setStrayed(true);
        onError?.();
      }}
      onError={onError}
      // Phones drop a page in the background for want of memory, and leave its place empty.
      onContentProcessDidTerminate={drawAnew}
      onRenderProcessGone={({ nativeEvent }) => (nativeEvent.didCrash ? onError?.() : drawAnew())}
      setSupportMultipleWindows={false}
      allowFileAccess={false}
      allowFileAccessFromFileURLs={false}
      allowUniversalAccessFromFileURLs={false}
      injectedJavaScript={undefined}
      injectedJavaScriptBeforeContentLoaded={undefined}
      injectedJavaScriptObject={undefined}
      onMessage={undefined}
    />
  );
}
