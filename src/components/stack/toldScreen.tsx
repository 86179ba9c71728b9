import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

import { useNews } from '../../navigation/headings';
import { NavigationService } from '../../navigation/NavigationService';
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
        const screen = useContext(NavigationRouteContext)?.key;
        const isInFront = useIsInFront();
        useNews(isInFront);
        useEffect(() => (isInFront ? shownEnds.openPage() : undefined), [isInFront]);
        // Until now, whoever has opened it saw nothing happen.
        useOnOpen(renewTap);
        // Who went back before it was drawn has read nothing there. A new stack is known once all of it is drawn.
        useOnOpen(() =>
          queueMicrotask(() => {
            if (screen && !NavigationService.isOpen(screen)) shownEnds.drop();
          }),
        );
        return <Screen {...props} />;
      },
    };
  }, shownEnds.drop);
