import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView } from 'react-native-webview';

import { EmptyList } from '../components/EmptyList';
import { Loading } from '../components/Loading';

export interface WebPageProps {
  title: string;
  address: string;
}

/** A page of the web, whose links open inside it. It cannot talk to the app. */
export function WebPage({ address }: WebPageProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <WebView
      source={{ uri: address }}
      originWhitelist={__DEV__ ? ['https://*', 'http://*'] : ['https://*']}
      setSupportMultipleWindows={false}
      startInLoadingState
      renderLoading={() => <Loading isLoading />}
      renderError={() => <EmptyList text="Network request failed! Please try again." />}
      style={[styles.page, { marginBottom: bottom }]}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
