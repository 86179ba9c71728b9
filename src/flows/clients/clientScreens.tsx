import { useContext, type ComponentProps } from 'react';

import type { ServerActionReply } from '../../api/Request';
import { FlowContext, type Draft } from '../../forms/Draft';
import { keysOf } from '../../keysOf';
import { NavigationService } from '../../navigation/NavigationService';
import { useParams } from '../../navigation/useParams';
import { withParams } from '../../navigation/withParams';
import { draft, useDraftEnd } from '../../store/draft';
import type { Answer } from '../../store/request';
import { useShowError } from '../../store/useShowError';
import { ClientLines } from './ClientLines';
import { tellRegistered, type NewClient } from './clientRequests';
import { ClientSearch, type ClientSearchProps } from './ClientSearch';
import { ClientSummary } from './ClientSummary';
import type { Person } from './person';
import {
  clientName,
  clientRows,
  remittanceClients,
  type FoundClients,
  type RemittanceClient,
} from './RemittanceClient';
import { RemittanceClientForm, type FieldOptions } from './RemittanceClientForm';
import type { BeneficiaryDetails, ForBoth, ForSender, SenderDetails } from './routes';

type SearchProps = ClientSearchProps<RemittanceClient, ServerActionReply<FoundClients>>;

/** How a flow finds, registers and names one of the two. */
interface PersonSteps {
  search: Partial<SearchProps> & Pick<SearchProps, 'onCancel'>;
  form?: Omit<FieldOptions, 'person'>;
  /** the service, as the summary names it */
  partner: string;
}

/** a `clientDraft` */
interface Kept extends Pick<Draft<object, { empty: () => void }>, 'in'> {
  change: (flow: string, person: Person) => void;
}

/** What a flow has of its own, up to the two people between whom money goes. `Order` is what it sends in the end. */
export interface ClientFlow<Order = ForBoth>
  extends Record<Person, PersonSteps>, Pick<SearchProps, 'service' | 'logo'> {
  useRequests: () => {
    find: SearchProps['find'];
    register: (client: NewClient) => Answer<RemittanceClient>;
  };
  /** Refused registrations are told under a plainer title. */
  tellsPlainly?: boolean;
  /**
   * What the later steps ask for: under `order` the last one, which makes it; each before that under the name that the
   * order has for it, or nobody would send it. It is kept while the flow lasts, for those whom it is about.
   */
  drafts: { order: Kept } & { [Part in Exclude<keyof Order, keyof ForBoth>]?: Kept };
  /** The sender's lines have a heading. */
  hasSenderTitle?: boolean;
  /** The partner lets people send to themselves. */
  takesSender?: boolean;
  /** A new beneficiary is shown before the search goes on. */
  showsBeneficiary?: boolean;
  /** what the summaries tell of a client */
  rowsOf?: (client?: Partial<RemittanceClient>) => ComponentProps<typeof ClientSummary>['rows'];

  /** Opens the steps, which each flow registers under names of its own. */
  open: {
    senderSearch: () => void;
    senderForm: () => void;
    senderSummary: (shown: SenderDetails) => void;
    beneficiarySearch: (shown: ForSender) => void;
    beneficiaryForm: (shown: ForSender) => void;
    beneficiarySummary: (shown: BeneficiaryDetails) => void;
    /** where the two people lead */
    next: (shown: ForBoth) => void;
  };
}

interface BeneficiarySearchProps extends Partial<SearchProps> {
  /** what stands before the next step, such as a code gate */
  onGoOn?: (goOn: () => void, empty: () => void) => void;
}

/** The screens up to the two people: each is searched for, or registered and shown. */
export function clientScreens<Order extends ForBoth>(flow: ClientFlow<NoInfer<Order>>) {
  const { service, logo, Sender, Beneficiary, useRequests, rowsOf = clientRows, open } = flow;
  const drafts = Object.values<Kept>(flow.drafts);
  const search = { service, logo, records: remittanceClients };
  const chosen = draft({ Sender: '', Beneficiary: '' });

  function SenderSearch(page: Pick<SearchProps, 'isCovered' | 'children'>) {
    const here = useContext(FlowContext);
    useDraftEnd(...[chosen, ...drafts].map((draft) => draft.in(here)));
    return (
      <ClientSearch
        {...search}
        {...Sender.search}
        {...page}
        person="Sender"
        find={useRequests().find}
        onNew={open.senderForm}
        onNext={(sender) => open.beneficiarySearch({ sender })}
      />
    );
  }

  function SenderForm() {
    return (
      <NewClientForm person="Sender" onRegistered={(sender) => open.senderSummary({ sender, form: true })} />
    );
  }

  function SenderSummary() {
    const { sender, form = true } = useParams<SenderDetails>();
    return (
      <ClientSummary
        person="Sender"
        partner={Sender.partner}
        isNew={form}
        rows={rowsOf(sender)}
        onContinue={form ? open.senderSearch : NavigationService.goBack}
      />
    );
  }

  const BeneficiarySearch = withParams<ForSender, BeneficiarySearchProps>(Search, 'sender');

  function Search({ sender, onGoOn = atOnce, ...others }: ForSender & BeneficiarySearchProps) {
    const { find } = useRequests();
    const here = useContext(FlowContext);

    const next = (beneficiary: RemittanceClient) => {
      const last = chosen.in(here);
      const both = { Sender: JSON.stringify(sender), Beneficiary: JSON.stringify(beneficiary) };
      for (const person of keysOf(both)) {
        if (both[person] !== last.values[person]) drafts.forEach((draft) => draft.change(here, person));
      }
      last.set(both);
      open.next({ sender, beneficiary });
    };

    return (
      <ClientSearch
        {...search}
        {...Beneficiary.search}
        {...others}
        person="Beneficiary"
        find={find}
        except={flow.takesSender ? undefined : sender}
        onNew={() => open.beneficiaryForm({ sender })}
        onNext={(beneficiary, empty) => onGoOn(() => next(beneficiary), empty)}
      >
        <ClientLines
          hasTitle={flow.hasSenderTitle}
          person="Sender"
          name={clientName(sender)}
          onMore={() => open.senderSummary({ sender, form: false })}
        />
      </ClientSearch>
    );
  }

  const BeneficiaryForm = withParams(NewBeneficiary, 'sender');

  function NewBeneficiary({ sender }: ForSender) {
    return (
      <NewClientForm
        person="Beneficiary"
        onRegistered={(beneficiary) => {
          if (flow.showsBeneficiary) {
            return open.beneficiarySummary({ sender, beneficiary, beneficiaryForm: true });
          }
          open.beneficiarySearch({ sender });
          tellRegistered(clientName(beneficiary));
        }}
      />
    );
  }

  function BeneficiarySummary() {
    const { sender, beneficiary, beneficiaryForm = true } = useParams<BeneficiaryDetails>();
    return (
      <ClientSummary
        person="Beneficiary"
        partner={Beneficiary.partner}
        isNew={beneficiaryForm}
        rows={rowsOf(beneficiary)}
        onContinue={() =>
          sender && beneficiaryForm ? open.beneficiarySearch({ sender }) : NavigationService.goBack()
        }
      />
    );
  }

  function NewClientForm(props: { person: Person; onRegistered: (client: RemittanceClient) => void }) {
    const showError = useShowError();
    return (
      <RemittanceClientForm
        {...flow[props.person].form}
        {...props}
        register={useRequests().register}
        onFailure={flow.tellsPlainly ? showError : undefined}
      />
    );
  }

  return { SenderSearch, SenderForm, SenderSummary, BeneficiarySearch, BeneficiaryForm, BeneficiarySummary };
}

const atOnce = (goOn: () => void) => goOn();
