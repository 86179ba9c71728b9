import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { ClientChoice } from '../../../../flows/clients/ClientChoice';
import { SearchRow } from '../../../../flows/clients/SearchRow';
import { TextLink } from '../../../../flows/clients/TextLink';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useParams } from '../../../../navigation/useParams';
import { useRequest } from '../../../../store/useRequest';
import { useSession } from '../../../../store/useSession';
import { useActions } from '../../requests';
import type { RemittanceRoutes } from '../../routes';

/** Finds the account of whoever collects the cash. */
export default function TarvoId() {
  const { transaction = {} } = useParams<RemittanceRoutes['TarvoId']>();
  const { TarvoSearchAccount, TarvoAccountDetails } = useActions();
  const member = useSession();
  const [text, setText] = useState('');
  const [error, setError] = useState<string>();
  const [isListed, setIsListed] = useState(false);

  const search = useRequest(TarvoSearchAccount);
  const details = useRequest(TarvoAccountDetails, {
    onReply: (account) => NavigationService.navigate('TarvoAccountDetails', { transaction, account }),
  });

  function onSearch() {
    setError(text ? undefined : 'This field is required.');
    if (!text) return;
    setIsListed(true);
    search.ask(text, member);
  }

  return (
    <ClientChoice
      service="Account Details"
      logo="tarvo"
      person="Account"
      records={{
        clientsIn: ({ data }) => data.DATA,
        idOf: ({ id }) => id,
        rowOf: ({ firstname, lastname, birthdate, number }) => ({
          name: `${firstname} ${lastname}`,
          aside: birthdate,
          details: [number],
        }),
      }}
      search={search}
      isListed={isListed}
      keepsChoice
      nextLabel="Proceed"
      isBusy={details.isBusy}
      onNext={(account) => details.ask(account, member)}
    >
      <SearchRow
        label="Search Existing Account"
        value={text}
        onChangeText={setText}
        error={error}
        isSearching={search.isBusy}
        onSearch={onSearch}
      />
      <View style={styles.line}>
        <Text style={styles.note}>Showing most recent records</Text>
        <TextLink onPress={() => NavigationService.navigate('TarvoAddId')}>{'New Account >'}</TextLink>
      </View>
    </ClientChoice>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 8,
  },
  note: { flexShrink: 1, fontFamily: 'Poppins', fontSize: 12, color: Colors.text9 },
});
