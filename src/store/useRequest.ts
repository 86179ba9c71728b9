import {
  NavigationContext,
  useIsFocused,
  useRoute,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

import type { RequestError } from '../api/RequestError';
import { emptierOf, enteredAt, orderedAt } from '../forms/entered';
import { moment } from '../forms/moment';
import { sending } from '../forms/sending';
import { NavigationService } from '../navigation/NavigationService';
import { useParams } from '../navigation/useParams';
import { Deed, type Wish } from './deeds';
import { isRefusal, useErrorHandler } from './reportError';
import { isOutcomeUnknown, type Answer, type Outcome, type Running } from './request';

export interface Reactions<Reply> {
  /** The screen goes on by itself. */
  onReply?: (reply: Reply) => void;
  /** in place of the common alert */
  onFailure?: (error: RequestError) => void;
  /** The screen shows a refusal by itself, from `refusal`; the common alert tells only the rest. */
  showsRefusal?: boolean;
  /**
   * What can't be undone is done, or may have been. The forms that led to it are emptied already, so that no single tap
   * does it again. It runs even when the screen has gone.
   */
  onOver?: () => void;
  /**
   * Nobody knows whether what can't be undone was done, as the common alert tells. What led to it is empty: the screen
   * leads to where it can begin anew.
   */
  onUnclear?: () => void;
  /** Names what is asked for, such as its biller, to a member who is at something else when it fails. */
  about?: string;
}

/** What a screen sees of its question: what `useRequest` gives. */
export interface Question<Args extends unknown[] = never, Reply = unknown> {
  ask: (...args: Args) => void;
  isBusy: boolean;
  reply?: Reply;
  error?: RequestError;
  /** the error, if the server understood and said no */
  refusal?: RequestError;
  /** Calls the question off, and forgets its answer. What is done for good is told all the same. */
  cancel: () => void;
  /** Forgets an answer, but leaves a question that runs. */
  clear: () => void;
}

interface State<Reply> {
  isBusy: boolean;
  outcome?: Outcome<Reply>;
  /** how it was called when it was asked for, since its end empties forms */
  about?: string;
}

/**
 * Asks a server, and hands the answer to the screen that asked:
 *
 *     const check = useRequest(actions.ValidateOTP, { onReply: pass });
 *     <Button label="Submit" isLoad={check.isBusy} onPress={() => check.ask({ id, inputCode })} />
 *
 * Only the newest question's answer counts, once. While the screen is covered, it waits; when the screen has gone,
 * nothing happens. What is done for good can't wait: it is told at once, wherever the member is.
 */
export function useRequest<Args extends unknown[], Reply>(
  request: (...args: Args) => Answer<Reply>,
  { onReply, onFailure, showsRefusal, onOver, onUnclear, about }: Reactions<Reply> = {},
): Question<Args, Reply> {
  const [state, setState] = useState<State<Reply>>(none);
  const isFocused = useIsFocused();
  const { key: screen } = useRoute();
  const navigation = useContext(NavigationContext);
  const [openedAt] = useState(moment);
  const { title } = useParams<{ title: string }>();
  const handleError = useErrorHandler();
  const isHere = useRef(true);
  const newest = useRef<Running<Reply>>(undefined);
  const settled = useRef<Outcome<Reply>>(undefined);

  function tell(outcome: Outcome<Reply>, late?: Pick<Wish, 'about'>) {
    if (told.has(outcome)) return;
    told.add(outcome);
    if (outcome.error) return handleError(outcome.error, late?.about);
    const receipt = outcome.done?.();
    if (receipt) NavigationService[late ? 'openLate' : 'navigate'](...receipt);
  }

  /** Runs once the screen knows the store as it is after the answer. */
  const react = useEffectEvent((outcome: Outcome<Reply>) => {
    const { error, reply } = outcome;
    if (isFocused && error && isOutcomeUnknown(error)) onUnclear?.();
    if (!isFocused) tell(outcome, state);
    else if (!error) (onReply ?? (() => tell(outcome)))(reply);
    else if (onFailure) onFailure(error);
    else if (!showsRefusal || !isRefusal(error)) tell(outcome);
  });

  // Before the screen is drawn: a button that waits stays busy until the next step has begun.
  useLayoutEffect(() => {
    const { outcome } = state;
    if (!outcome || outcome === settled.current || !(isFocused || outcome.done)) return;
    settled.current = outcome;
    react(outcome);
  }, [state, isFocused]);

  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
      newest.current = undefined;
    };
  }, []);

  return {
    ask(...args) {
      const screens = screensUpTo(screen, navigation);
      const called = { about: about ?? title };
      const begin = (deed: Deed<Outcome<Reply> | undefined>) => {
        const since = (deed.isAside ? enteredAt : orderedAt)(screens, openedAt);
        const end = deed.start({ ...called, since });
        end.then(sending.start(screen));
        return end;
      };
      const asked = request(...args);
      const answer: Running<Reply> =
        asked instanceof Deed
          ? begin(asked)
          : asked.then((later) => (later instanceof Deed ? begin(later) : later));
      // A second tap has joined the first.
      if (answer === newest.current) return;
      // What is asked for after the screen has gone is told as late.
      if (isHere.current) newest.current = answer;
      setState({ isBusy: true });
      const emptyFlow = emptierOf(screens);
      answer.then((outcome) => {
        if (outcome?.over) onOver?.();
        if (outcome?.over === 'flow') emptyFlow();
        if (newest.current === answer) setState({ isBusy: false, outcome, ...called });
        else if (outcome?.done) tell(outcome, called);
      });
    },
    isBusy: state.isBusy,
    reply: state.outcome?.reply,
    error: state.outcome?.error,
    refusal: state.outcome?.error && isRefusal(state.outcome.error) ? state.outcome.error : undefined,
    cancel() {
      newest.current = undefined;
      setState(none);
    },
    clear: () => setState((last) => (last.isBusy ? last : none)),
  };
}

/** The screens of a flow: this one, and those on which it lies. */
function screensUpTo(screen: string, navigation?: NavigationProp<ParamListBase>) {
  const screens = navigation?.getState().routes.map(({ key }) => key) ?? [];
  return screens.slice(0, screens.indexOf(screen) + 1);
}

const none = { isBusy: false };

/** Two screens may have asked for the same, and got one answer. */
const told = new WeakSet<object>();
