import { createContext, useContext } from 'react';

import { Form } from './Form';

/** Names the flow to which a screen belongs: a feature that is opened twice runs two of them. */
export const FlowContext = createContext('');

/** What the steps of a flow ask for, in an entry that all of them share: a form, or a list of them. Each flow has its own. */
export class Draft<Values extends object, Entry = Form<Values>> {
  private readonly entries = new Map<string, Entry>();

  constructor(
    readonly initial: Values,
    private readonly begin: (initial: Values) => Entry,
  ) {}

  in = (flow: string): Entry => {
    const entry = this.entries.get(flow) ?? this.begin(this.initial);
    this.entries.set(flow, entry);
    return entry;
  };

  forget = () => this.entries.clear();
}

/** The entry of the flow that this screen belongs to. */
export const useDraft = <Values extends object, Entry>(draft: Draft<Values, Entry>) =>
  draft.in(useContext(FlowContext));
