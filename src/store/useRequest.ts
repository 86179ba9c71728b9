import {
  NavigationContext,
  useIsFocused,
  useRoute,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

import type { RequestError } from '../api/RequestError';
import { entriesOn, isForm, lastEditOf } from '../forms/entered';
import { NavigationService } from '../navigation/NavigationService';
import { inWords } from './deedWords';
import { isRefusal, useErrorHandler } from './reportError';
import { Intent, type Answer, type Outcome, type Running } from './request';
import { isOutcomeUnknown } from './unknownOutcome';

export interface Reactions<Reply> {
  /** The screen goes on by itself. What is for good isn't told then: its page does it. */
  onReply?: (reply: Reply) => void;
  /** The screen goes on once its row has told what was done. */
  onTold?: (reply: Reply) => void;
  /** in place of the common alert */
  onFailure?: (error: RequestError) => void;
  /** The screen shows a refusal by itself, from `refusal`; the common alert tells only the rest. */
  showsRefusal?: boolean;
  /** What can't be undone is done: it runs even when the screen has gone. */
  onDone?: () => void;
  /**
   * Nobody knows whether what can't be undone was done, which a notice tells. All stays as it was typed, but for passwords:
   * the screen leads to where they are asked for, if that isn't here.
   */
  onUnclear?: () => void;
}

/** What a screen sees of its question: what `useRequest` gives. */
export interface Question<
  Args extends unknown[] = never,
  Reply = unknown,
  Placed = Intent<Reply> | undefined,
> {
  /** Gives back what it has placed, where that can't be undone. */
  ask: (...args: Args) => Placed;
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
  request: (...args: Args) => Intent<Reply>,
  reactions?: Reactions<Reply>,
): Question<Args, Reply, Intent<Reply>>;
export function useRequest<Args extends unknown[], Reply>(
  request: (...args: Args) => Answer<Reply>,
  reactions?: Reactions<Reply>,
): Question<Args, Reply>;
export function useRequest<Args extends unknown[], Reply>(
  request: (...args: Args) => Answer<Reply>,
  { onReply, onTold, onFailure, showsRefusal, onDone, onUnclear }: Reactions<Reply> = {},
): Question<Args, Reply> {
  const [state, setState] = useState<State<Reply>>(none);
  const isFocused = useIsFocused();
  const { key: screen } = useRoute();
  const navigation = useContext(NavigationContext);
  const handleError = useErrorHandler();
  const isHere = useRef(true);
  const newest = useRef<Running<Reply>>(undefined);
  /** what the screen has yet to react to */
  const unheard = useRef<Outcome<Reply>>(undefined);
  const steps = useRef<readonly string[]>([]);

  function tell(outcome: Outcome<Reply>, isLate = false) {
    const { error, done, isAside } = outcome;
    const late = isLate && outcome.deed ? inWords(outcome.deed) : undefined;
    if (error) return handleError(error, late);
    const receipt = done?.() || undefined;
    // Without a receipt, its screen leads on, unless it is covered: then it begins anew.
    if (receipt || (isLate && !isAside)) {
      NavigationService.finish(steps.current, receipt, late);
    }
  }

  /** Runs once the screen knows the store as it is after the answer. */
  const react = useEffectEvent((outcome: Outcome<Reply>) => {
    const { error, reply } = outcome;
    if (isFocused && error && isOutcomeUnknown(error)) onUnclear?.();
    if (!isFocused) tell(outcome, true);
    else if (!error && onReply) onReply(reply);
    else if (!error) {
      tell(outcome);
      onTold?.(reply);
    } else if (onFailure) onFailure(error);
    else if (!showsRefusal || !isRefusal(error)) {
      if (outcome.done) return tell(outcome);
      const answered = newest.current;
      // It may have come while the screen was covered: one that asks anew as it comes to the front has no use for it.
      queueMicrotask(() => newest.current === answered && tell(outcome));
    }
  });

  // Before the screen is drawn: a button that waits stays busy until the next step has begun.
  useLayoutEffect(() => {
    const { outcome } = state;
    if (!outcome || outcome !== unheard.current || !(isFocused || outcome.done)) return;
    unheard.current = undefined;
    react(outcome);
  }, [state, isFocused]);

  /** An answer may come as the screen is taken out, which isn't drawn any more then. */
  const tellUnheard = useEffectEvent(() => {
    if (unheard.current?.done) tell(unheard.current, true);
  });

  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
      newest.current = undefined;
      tellUnheard();
    };
  }, []);

  return {
    ask(...args) {
      const asked = request(...args);
      const intent = asked instanceof Intent ? asked : undefined;
      const answer: Running<Reply> =
        asked instanceof Intent
          ? asked.place(screen)
          : asked.then((later) => (later instanceof Intent ? later.place(screen) : later));
      // A second tap has joined the first.
      if (answer === newest.current) return intent;
      // What is asked for after the screen has gone is told as late.
      if (isHere.current) newest.current = answer;
      setState({ isBusy: true });
      steps.current = stepsUpTo(screen, navigation);
      const entries = entriesOn(steps.current);
      const lastEdit = lastEditOf(entries);
      answer.then((outcome) => {
        const isDone = outcome?.done && !outcome.error;
        if (isDone) onDone?.();
        if (lastEditOf(entries) !== lastEdit) {
          // Who has left it, and begun anew, goes on there.
          if (!NavigationService.isOpen(screen)) steps.current = [];
        } else if (isDone && !outcome.isAside) entries.forEach(({ empty }) => empty());
        else if (outcome?.error && isOutcomeUnknown(outcome.error)) {
          entries.forEach(({ emptySecrets }) => emptySecrets());
        }
        if (newest.current === answer) {
          unheard.current = outcome;
          setState({ isBusy: false, outcome });
        } else if (outcome?.done) tell(outcome, true);
      });
      return intent;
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

/** The screens of a flow: this one, and those beneath it from the first on which something is entered. */
function stepsUpTo(screen: string, navigation?: NavigationProp<ParamListBase>) {
  const screens = navigation?.getState().routes.map(({ key }) => key) ?? [];
  const beneath = screens.slice(0, screens.indexOf(screen));
  const first = beneath.findIndex(isForm);
  return first < 0 ? [screen] : [...beneath.slice(first), screen];
}

const none = { isBusy: false };
