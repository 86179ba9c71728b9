import { TabPage } from '../../components/TabPage';
import { TabStrip } from '../../components/TabStrip';
import { NavigationService } from '../../navigation/NavigationService';
import { useParams } from '../../navigation/useParams';
import { ClientSearch } from '../clients/ClientSearch';
import { PartnerHeading } from '../clients/PartnerHeading';
import { remittanceClients } from '../clients/RemittanceClient';
import { FiledList } from './FiledList';
import type { Start } from './routes';
import type { WesternUnionFlow, WesternUnionRequests } from './WesternUnionFlow';

interface StartPageProps {
  flow: WesternUnionFlow;
  requests: WesternUnionRequests;
}

/** Finds the sender, and under two more tabs follows what was filed before. */
export function StartPage({ flow, requests }: StartPageProps) {
  const { heading, open, menu } = flow;
  const { tab = flow.firstTab } = useParams<Start>();
  const isSearch = tab === flow.firstTab;
  const tabs = [flow.firstTab, 'Pending', 'Completed'].map((title) => ({ title }));
  const strip = (
    <TabStrip
      tabs={tabs}
      active={{ title: tab }}
      onChange={({ title }) => NavigationService.setParams({ tab: title })}
    />
  );
  return (
    <>
      <TabPage isShown={isSearch}>
        <ClientSearch
          service={heading}
          logo="western"
          records={remittanceClients}
          person="Sender"
          find={requests.find}
          hasButton={flow.hasButton}
          filter={flow.filter}
          isCovered={!isSearch}
          onNew={open.senderForm}
          onNext={(sender) => open.beneficiarySearch({ sender })}
          onCancel={() => NavigationService.navigate(...menu)}
        >
          {strip}
        </ClientSearch>
      </TabPage>
      <TabPage isShown={!isSearch}>
        <FiledList tab={tab} requests={requests}>
          <PartnerHeading title={heading} logo="western" />
          {strip}
        </FiledList>
      </TabPage>
    </>
  );
}
