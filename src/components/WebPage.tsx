import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView } from 'react-native-webview';

import { openPage } from '../platform/openPage';
import { EmptyList } from './EmptyList';
import { Loading } from './Loading';

export interface WebPageProps {
  title: string;
  address: string;
}

/**
 * A page of the web, which can't talk to the app. Links to other places open in the phone's browser: Android gives what
 * is shown here the camera without a question, once the app may use it.
 */
export function WebPage({ address }: WebPageProps) {
  const { bottom } = useSafeAreaInsets();
  const { origin } = new URL(address);
  return (
    <WebView
      source={{ uri: address }}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        const isOwn = !isTopFrame || url.startsWith(`${origin}/`);
        if (!isOwn) openPage(url);
        return isOwn;
      }}
      setSupportMultipleWindows={false}
      startInLoadingState
      renderLoading={() => <Loading isLoading />}
      renderError={() => <EmptyList text="Network request failed! Please try again." />}
      style={[styles.page, { marginBottom: bottom }]}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
