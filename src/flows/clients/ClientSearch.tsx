import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '../../components/IconButton';
import { AnimatedInput1 } from '../../components/inputs/AnimatedInput1';
import { EnterContext } from '../../components/inputs/TextEntry';
import { useTypingPause } from '../../components/inputs/useTypingPause';
import { MoreLink } from '../../components/MoreLink';
import { SectionHeading } from '../../components/SectionHeading';
import { useForm } from '../../forms/useForm';
import { useOnFront } from '../../navigation/useOnFront';
import type { Answer } from '../../store/request';
import { useRequest } from '../../store/useRequest';
import { required } from '../../validators';
import { ClientChoice, type ClientChoiceProps } from './ClientChoice';
import { SearchRow } from './SearchRow';

export interface ClientSearchProps<Client, Reply> extends Omit<
  ClientChoiceProps<Client, Reply>,
  'search' | 'isListed' | 'onLeave' | 'onNext' | 'children'
> {
  find: (text: string) => Answer<Reply>;
  /** The search waits for a button, and "New" is a link. Otherwise it follows the typing. */
  hasButton?: boolean;
  /** what the field takes */
  filter?: (text: string) => string;
  /** "Next" empties the field, also when nobody is chosen. */
  isEmptiedByNext?: boolean;
  /** `empty` is for flows that empty the field later, when they really go on. */
  onNext: (client: Client, empty: () => void) => void;
  onNew: (empty: () => void) => void;
  /** Another tab lies over the search: the text stays, the choice does not. */
  isCovered?: boolean;
  /** the results' heading before a search by button */
  note?: string;
  /** a side road beside "New", until something was searched for */
  link?: ReactNode;
  resultTitle?: string;
  /** stands above the search: tabs, or the lines of the sender who was chosen before */
  children?: ReactNode;
}

/** Finds a client by a text, or leads to the form that registers a new one. */
export function ClientSearch<Client, Reply>({
  find,
  hasButton,
  filter,
  isEmptiedByNext,
  onNext,
  onNew,
  isCovered,
  note,
  link,
  resultTitle,
  children,
  ...choice
}: ClientSearchProps<Client, Reply>) {
  const { person } = choice;
  const { values, field, set, passes, empty: forget } = useForm({ text: '' });
  const { text } = values;
  const search = useRequest(find, { showsRefusal: true });
  const isListed = search.isBusy || search.reply !== undefined || search.error !== undefined;
  const [isStale, setIsStale] = useState(false);
  // The clients who were found before stay until the new answer is there.
  const [before, setBefore] = useState<Reply>();

  function ask(wanted: string) {
    setBefore(undefined);
    if (wanted) search.ask(wanted);
    else search.cancel();
  }

  // Whoever was registered meanwhile may match.
  useOnFront(() => {
    if (isStale && isListed) {
      ask(text);
      setBefore(search.reply);
    }
    setIsStale(false);
  });

  useTypingPause(hasButton ? '' : text, () => ask(text));

  function empty() {
    forget();
    ask('');
  }

  function onType(typed: string) {
    set({ text: typed });
    // Where no search follows the typing, what was found for another text goes.
    if (!typed || hasButton) ask('');
  }

  function onSearch() {
    passes({ text: required(text) });
    ask(text);
  }

  const title = resultTitle ?? `${person} Search Result`;
  const heading = isListed ? title : note;
  const register = () => {
    setIsStale(true);
    onNew(empty);
  };
  const newLink = <MoreLink label={`New ${person}`} onPress={register} />;
  const line = { ...field('text'), label: `Search ${person}`, onChangeText: onType, filter };
  return (
    <ClientChoice
      {...choice}
      search={{ ...search, reply: search.isBusy ? before : search.reply }}
      isListed={isListed && !isCovered}
      onLeave={isEmptiedByNext ? empty : undefined}
      onNext={(client) => onNext(client, empty)}
    >
      {children}
      {person === 'Beneficiary' && <SectionHeading title="Select Beneficiary" />}
      {hasButton ? (
        <>
          <SearchRow {...line} search={search} onSearch={onSearch} />
          {heading ? (
            <SectionHeading title={heading} isNote={!isListed}>
              {newLink}
            </SectionHeading>
          ) : (
            <View style={[styles.links, !link && styles.alone]}>
              {link}
              {newLink}
            </View>
          )}
        </>
      ) : (
        <>
          <View style={styles.row}>
            {/* What failed is asked for again without another text. */}
            <EnterContext value={search.error && (() => ask(text))}>
              <AnimatedInput1 {...line} style={styles.field} />
            </EnterContext>
            <IconButton label="New" isPale style={styles.button} onPress={register} />
          </View>
          {isListed && <SectionHeading title={title} />}
        </>
      )}
    </ClientChoice>
  );
}

const styles = StyleSheet.create({
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
  alone: { justifyContent: 'flex-end' },
  // On the narrowest phones the button has a line of its own.
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  field: { flexGrow: 20, flexBasis: 190 },
  button: { flexGrow: 1, marginVertical: 8, paddingHorizontal: 14 },
});
