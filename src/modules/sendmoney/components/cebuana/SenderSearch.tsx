import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { AnimatedInputAccSetting } from '../../../../components/inputs/AnimatedInputAccSetting';
import { MoreLink } from '../../../../components/MoreLink';
import { SectionHeading } from '../../../../components/SectionHeading';
import { TabStrip, type Tab } from '../../../../components/TabStrip';
import { cebuanaSenders } from '../../../../flows/clients/cebuana';
import { ClientChoice } from '../../../../flows/clients/ClientChoice';
import { SearchBar } from '../../../../flows/clients/SearchBar';
import { SearchRow } from '../../../../flows/clients/SearchRow';
import { Form } from '../../../../forms/Form';
import { useForm } from '../../../../forms/useForm';
import { useKept } from '../../../../forms/useKept';
import { useRequest } from '../../../../store/useRequest';
import { required, validators } from '../../../../validators';
import { useActions } from '../../requests';
import { navigate } from '../../routes';

/** Finds the sender among Cebuana's clients, by name or by client number. */
export function SenderSearch() {
  const { SearchSenderCebuana } = useActions();
  const [mode, setMode] = useKept<Tab>('mode', byName);
  const isByName = mode.title === byName.title;
  const [wanted] = useState(() => new Form(blank));
  const { values, field, passes, empty } = useForm(wanted);
  const search = useRequest(SearchSenderCebuana);
  const isListed = search.isBusy || search.reply !== undefined;

  function clear() {
    empty();
    search.cancel();
  }

  function onSearch() {
    const rules = isByName
      ? { fname: required(values.fname), lname: required(values.lname) }
      : { client_no: required(values.client_no) };
    if (passes(rules)) search.ask(values);
  }

  const bar = { onSearch, search };
  return (
    <ClientChoice
      service="Velmora to Cebuana"
      logo="cebuana"
      person="Sender"
      records={cebuanaSenders}
      search={search}
      isListed={isListed}
      onNext={(sender) => {
        navigate('CebuanaBeneficiaryDetails', { sender });
        clear();
      }}
    >
      <TabStrip
        isUnderHeading
        tabs={[byName, byNumber]}
        active={mode}
        onChange={(next) => {
          setMode(next);
          clear();
        }}
      />
      {isByName ? (
        <SearchBar {...bar}>
          <AnimatedInputAccSetting
            {...field('fname')}
            label="First name"
            filter={validators.name}
            style={styles.half}
          />
          <AnimatedInputAccSetting
            {...field('lname')}
            label="Last name"
            filter={validators.name}
            style={styles.half}
          />
        </SearchBar>
      ) : (
        <SearchRow
          {...field('client_no')}
          {...bar}
          label="Search Sender by Client Number"
          filter={validators.numberWithLetters}
        />
      )}
      <SectionHeading
        title={isListed ? 'Sender Search Result' : 'Showing most recent records'}
        isNote={!isListed}
      >
        <MoreLink
          label="New Sender"
          onPress={() => {
            navigate('CebuaneSenderForm');
            clear();
          }}
        />
      </SectionHeading>
    </ClientChoice>
  );
}

const blank = { fname: '', lname: '', client_no: '' };

const byName = { title: 'Search By Name' };
const byNumber = { title: 'Search by Client Number' };

const styles = StyleSheet.create({ half: { flex: 1 } });
