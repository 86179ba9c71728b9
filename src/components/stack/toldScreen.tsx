import { useEffect } from 'react';

import { useNews } from '../../navigation/headings';
import { useIsInFront } from '../../navigation/useIsInFront';
import { useOnOpen } from '../../navigation/useOnOpen';
import { renewTap } from '../../platform/strayTap';
import { shownEnds } from '../../store/shownEnds';
import { lazyScreen, type LoadScreen } from './lazyScreen';

/** A lazy screen of a navigator. Whoever hears the app is told of it each time that it comes to the front. */
export const toldScreen = (load: LoadScreen) =>
  lazyScreen(async () => {
    const { default: Screen } = await load();
    return {
      default: function ToldScreen(props: object) {
        const isInFront = useIsInFront();
        useNews(isInFront);
        useEffect(() => (isInFront ? shownEnds.openPage() : undefined), [isInFront]);
        // Until now, whoever has opened it saw nothing happen.
        useOnOpen(renewTap);
        return <Screen {...props} />;
      },
    };
  }, shownEnds.drop);
