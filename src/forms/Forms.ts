import { check } from '../validators';
import { Watched } from '../Watched';
import { Form, type Rules } from './Form';

/** A list of equal forms, such as the passengers of a flight. Screens draw it by `useForms`. */
export class Forms<Values extends object> extends Watched {
  list: readonly Form<Values>[];

  constructor(private readonly initial: Values) {
    super();
    this.list = [new Form(initial)];
  }

  get editedAt() {
    return Math.max(...this.list.map((form) => form.editedAt));
  }

  /** Puts the forms in a new order, with an empty one wherever none is given. */
  arrange = (forms: readonly (Form<Values> | undefined)[]) => {
    this.list = forms.map((form) => form ?? new Form(this.initial));
    this.changed();
  };

  /** Adds empty forms at the end, or takes the last ones away. */
  resize = (count: number) => {
    this.arrange(Array.from({ length: count }, (_, index) => this.list[index]));
  };

  /** Shows what is wrong in any of them, takes the member to the first such field, and tells whether nothing is. */
  passes = (rulesOf: (values: Values, index: number) => Rules<Values>[0]) => {
    const messages = this.list.map((form, index) => check(rulesOf(form.values, index)));
    const wrong = this.list.map((form, index) => form.show(messages[index] ?? {}));
    wrong.find(Boolean)?.focus();
    return messages.every((of) => Object.keys(of).length === 0);
  };

  empty = () => this.arrange([undefined]);

  emptySecrets = () => this.list.forEach((form) => form.emptySecrets());
}
