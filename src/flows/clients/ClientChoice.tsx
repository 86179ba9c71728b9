import { useState, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChoiceList } from '../../components/ChoiceList';
import { EmptyList } from '../../components/EmptyList';
import { FoundCount } from '../../components/FoundCount';
import type { PictureKey } from '../../components/ImgResource';
import { Loading } from '../../components/Loading';
import { SheetScreen } from '../../components/SheetScreen';
import { StepButtons } from '../../components/StepButtons';
import { useRefilledList } from '../../components/useRefilledList';
import { showAlert } from '../../platform/alert';
import type { Question } from '../../store/useRequest';
import { ClientRow } from './ClientRow';
import { PartnerHeading } from './PartnerHeading';
import type { Person } from './person';
import { listFailure } from '../useChoices';

/** Where a partner's replies have their clients, and what is read of each. */
export interface ClientRecords<Client, Reply> {
  clientsIn: (reply: Reply) => readonly Client[] | undefined;
  idOf: (client: Client) => unknown;
  rowOf: (client: Client) => ComponentProps<typeof ClientRow>;
  /** tells clients of one name apart, where their rows don't */
  markOf?: (client: Client) => string;
}

export interface ClientChoiceProps<Client, Reply> {
  /** the heading, beside the partner's logo */
  service: string;
  logo: PictureKey;
  person: Person | 'Account';
  records: ClientRecords<Client, Reply>;
  /** `useRequest(…, { showsRefusal: true })`: the list tells it */
  search: Pick<Question<never, Reply>, 'isBusy' | 'reply' | 'error'>;
  /** Results are shown, be there any or none. */
  isListed: boolean;
  /** who is left out, since nobody sends to themselves */
  except?: Client;
  /** The choice outlives the list. */
  keepsChoice?: boolean;
  /** What "Next" does before all else, also when nobody is chosen. */
  onLeave?: () => void;
  onNext: (client: Client) => void;
  nextLabel?: string;
  /** what "Next" says when nobody is chosen */
  missing?: string;
  /** The next step is on its way. */
  isBusy?: boolean;
  onCancel?: () => void;
  /** the search itself */
  children: ReactNode;
}

/** Lists the clients whom a search has found, and goes on with the one who is chosen. */
export function ClientChoice<Client, Reply>({
  service,
  logo,
  person,
  records: { clientsIn, idOf, rowOf, markOf },
  search,
  isListed,
  except,
  keepsChoice,
  onLeave,
  onNext,
  nextLabel = 'Next',
  missing,
  isBusy,
  onCancel,
  children,
}: ClientChoiceProps<Client, Reply>) {
  const [chosen, setChosen] = useState<Client>();
  if (chosen && !isListed && !keepsChoice) setChosen(undefined);
  const found = useRefilledList(search.reply && clientsIn(search.reply));
  const rows = isListed ? found?.filter((client) => !except || idOf(client) !== idOf(except)) : [];
  const [placesInSight, setPlacesInSight] = useState<readonly number[]>([]);
  const inSight = placesInSight.flatMap((place) => rows?.[place] ?? []);
  const isHidden = chosen && !inSight.some((client) => idOf(client) === idOf(chosen));
  const choice = isHidden && rowOf(chosen);
  const outcome =
    search.isBusy || !found ? (
      <Searching />
    ) : (
      <EmptyList text={listFailure(search.error) ?? 'No match found'} />
    );

  const nameOf = (client: Client) => rowOf(client).name.toUpperCase();
  const shared = repeated(found?.map(nameOf) ?? []);

  function next() {
    onLeave?.();
    if (chosen) onNext(chosen);
    else showAlert('Error', missing ?? `Please Select ${person}`);
  }

  return (
    <SheetScreen
      isLocked={isBusy}
      list={
        <ChoiceList
          label={person}
          rows={rows}
          idOf={idOf}
          chosen={chosen}
          onChoose={setChosen}
          onViewableItemsChanged={({ viewableItems }) =>
            setPlacesInSight(viewableItems.flatMap(({ index }) => index ?? []))
          }
          ListEmptyComponent={isListed ? outcome : null}
          ListHeaderComponent={
            <View style={styles.head}>
              <PartnerHeading title={service} logo={logo} />
              {children}
              <FoundCount count={rows?.length} />
            </View>
          }
        >
          {(client) => (
            <ClientRow {...rowOf(client)} mark={shared.has(nameOf(client)) ? markOf?.(client) : undefined} />
          )}
        </ChoiceList>
      }
      foot={
        <>
          {choice && (
            <View style={styles.chosen}>
              <ClientRow {...choice} name={`${person}: ${choice.name}`} />
            </View>
          )}
          <StepButtons label={nextLabel} isBusy={isBusy} onNext={next} onCancel={onCancel} />
        </>
      }
    />
  );
}

/** What stands in a list more than once. */
function repeated(texts: readonly string[]) {
  const seen = new Set<string>();
  return new Set(texts.filter((text) => seen.has(text) || !seen.add(text)));
}

/** Lies only where the results will be: a member may search for something else meanwhile, or leave. */
function Searching() {
  return (
    <View style={styles.results}>
      <Loading isLoading />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { paddingTop: 12, paddingBottom: 8 },
  results: { flexGrow: 1, minHeight: 200 },
  // Whoever was chosen stays in sight, though others are listed by now.
  chosen: { marginBottom: 12 },
});
