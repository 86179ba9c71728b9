import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loading } from './Loading';
import type { WebPageProps } from './WebPage';

/** Without an origin of its own, the framed page can reach neither the app nor what the browser keeps for it. */
export function WebPage({ title, address }: WebPageProps) {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View style={styles.page}>
      <Loading isLoading={isLoading} />
      <iframe
        title={title}
        src={address}
        sandbox="allow-scripts allow-popups"
        style={{ flex: 1, border: 0 }}
        onLoad={() => setIsLoading(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
