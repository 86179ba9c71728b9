import { fullName } from '../../../../api/fullName';
import { MoreLink } from '../../../../components/MoreLink';
import { SectionHeading } from '../../../../components/SectionHeading';
import { ClientChoice } from '../../../../flows/clients/ClientChoice';
import { SearchRow } from '../../../../flows/clients/SearchRow';
import { useForm } from '../../../../forms/useForm';
import { useParams } from '../../../../navigation/useParams';
import { useRequest } from '../../../../store/useRequest';
import { required } from '../../../../validators';
import { useActions } from '../../requests';
import { navigate, type RemittanceRoutes } from '../../routes';

/** Finds the account of whoever collects the cash. */
export function TarvoId() {
  const { transaction = {} } = useParams<RemittanceRoutes['TarvoId']>();
  const { TarvoSearchAccount, TarvoAccountDetails } = useActions();
  const { values, field, passes } = useForm({ text: '' });

  const search = useRequest(TarvoSearchAccount);
  const details = useRequest(TarvoAccountDetails, {
    onReply: (account) => navigate('TarvoAccountDetails', { transaction, account }),
  });

  return (
    <ClientChoice
      service="Account Details"
      logo="tarvo"
      person="Account"
      records={{
        clientsIn: ({ data }) => data.DATA,
        idOf: ({ id }) => id,
        rowOf: ({ firstname, lastname, birthdate, number }) => ({
          name: fullName(firstname, lastname),
          aside: birthdate,
          detail: number,
        }),
      }}
      search={search}
      isListed={search.isBusy || search.reply !== undefined}
      keepsChoice
      nextLabel="Proceed"
      isBusy={details.isBusy}
      onNext={(account) => details.ask(account)}
    >
      <SearchRow
        {...field('text')}
        label="Search Existing Account"
        search={search}
        onSearch={() => passes({ text: required(values.text) }) && search.ask(values.text)}
      />
      <SectionHeading title="Showing most recent records" isNote>
        <MoreLink label="New Account" onPress={() => navigate('TarvoAddId')} />
      </SectionHeading>
    </ClientChoice>
  );
}
