import { useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { hearOf } from '../../faults';
import { renewPage } from '../../platform/renewPage';
import { centred } from '../boxes';
import { Button } from '../Button';
import { Colors } from '../Colors';
import { Regular } from '../letters';
import { Loading } from '../Loading';

export type LoadScreen<Props = object> = () => Promise<{ default: ComponentType<Props> }>;

/** One of the screens that a module makes from its tables. */
export function oneOf<Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
): LoadScreen {
  return async () => ({ default: (await load())[name] });
}

/**
 * A screen whose code is loaded at its first visit, so that start-up does not grow with the features. `onMiss` hears when its
 * member goes without it.
 */
export function lazyScreen<Props extends object>(
  load: LoadScreen<Props>,
  onMiss?: () => void,
): ComponentType<Props> {
  let loaded: ComponentType<Props> | undefined;
  let retries = 0;
  return function LazyScreen(props: Props) {
    const [Screen, setScreen] = useState(() => loaded);
    const [hasFailed, setHasFailed] = useState(false);
    useEffect(() => {
      if (Screen || hasFailed) return;
      load().then(
        (module) => {
          loaded = module.default;
          setScreen(() => loaded);
        },
        (fault) => {
          hearOf(fault);
          setHasFailed(true);
        },
      );
      return () => {
        if (!loaded) onMiss?.();
      };
    }, [Screen, hasFailed]);

    function retry() {
      retries += 1;
      if (retries > 1) renewPage();
      setHasFailed(false);
    }

    if (Screen) return <Screen {...props} />;
    return (
      <View style={styles.page}>
        {hasFailed ? (
          <>
            <Text style={styles.text}>This page could not be loaded. Please try again.</Text>
            <Button label="Retry" style={styles.button} onPress={retry} />
          </>
        ) : (
          <Loading isLoading />
        )}
      </View>
    );
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, ...centred, padding: 24, backgroundColor: Colors.white },
  text: { ...Regular.text, color: Colors.text11 },
  button: { marginTop: 16, alignSelf: 'stretch' },
});
