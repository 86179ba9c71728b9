import type { ComponentType, ReactNode } from 'react';

import { TabPage } from '../../components/TabPage';
import { TabStrip } from '../../components/TabStrip';
import { NavigationService } from '../../navigation/NavigationService';
import { useParams } from '../../navigation/useParams';
import { PartnerHeading } from '../clients/PartnerHeading';
import { FiledList, type FiledListRequests } from './FiledList';
import type { Start } from './routes';

export interface StartPageProps {
  heading: string;
  /** the first tab, under which the two people are found */
  firstTab: string;
  /** finds the sender */
  Search: ComponentType<{ isCovered: boolean; children: ReactNode }>;
  requests: FiledListRequests;
}

/** Finds the sender, and under two more tabs follows what was filed before. */
export function StartPage({ heading, firstTab, Search, requests }: StartPageProps) {
  const { tab = firstTab } = useParams<Start>();
  const isSearch = tab === firstTab;
  const tabs = [firstTab, 'Pending', 'Completed'].map((title) => ({ title }));
  const strip = (
    <TabStrip
      isUnderHeading
      tabs={tabs}
      active={{ title: tab }}
      onChange={({ title }) => NavigationService.setParams({ tab: title })}
    />
  );
  return (
    <>
      <TabPage isShown={isSearch}>
        <Search isCovered={!isSearch}>{strip}</Search>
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
