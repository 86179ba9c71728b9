import { answerAll } from '../../components/inputs/answerAll';
import { useForm } from '../../forms/useForm';
import { keysOf } from '../../keysOf';
import type { Answer } from '../../store/request';
import { useRequest, type Reactions } from '../../store/useRequest';
import type { Part } from './parts';
import { registration, type Registration } from './registration';

/** A part of the registration, and what comes after it. */
export interface Asking extends Part, Leading {}

export interface Leading extends Pick<Reactions<unknown>, 'onFailure'> {
  /** has the server look at what was entered */
  check?: (entered: Registration) => Answer<unknown>;
  onNext: () => void;
}

/** Leads on from a step once its part of the registration is as it should be. */
export function usePart({ fields, rules, check, onNext, onFailure }: Asking) {
  const { values, field, passes, empty } = useForm(registration);
  const checking = useRequest(async (entered: Registration) => check?.(entered), {
    onReply: onNext,
    onFailure,
  });
  return {
    field,
    isBusy: checking.isBusy,
    submit() {
      if (!passes({ ...answerAll(fields, values), ...rules?.(values) })) return;
      if (check) checking.ask(values);
      else onNext();
    },
    empty: () => empty(...keysOf(fields)),
  };
}
