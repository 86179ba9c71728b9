import { useState } from 'react';

import { BasicInfo } from '../../../../components/dialogs/BasicInfo';
import { SectionHeading } from '../../../../components/SectionHeading';
import { TabPage } from '../../../../components/TabPage';
import { TabStrip } from '../../../../components/TabStrip';
import { dayOf } from '../../../../flows/clients/cebuana';
import { IdForm } from '../../../../flows/clients/IdForm';
import { idSubmitted, type NewId } from '../../../../flows/clients/idRequests';
import { PartnerHeading } from '../../../../flows/clients/PartnerHeading';
import { useKept } from '../../../../forms/useKept';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useActions } from '../../requests';
import type { RemittanceRoutes } from '../../routes';
import { ChooseId } from './ChooseId';

const tabs = [{ title: 'Choose ID' }, { title: 'Upload ID' }];

/** Pays a remittance out for an ID that the server knows, or registers a new one first. */
export function CebuanaUploadId({ remittance }: RemittanceRoutes['CebuanaUploadId']) {
  const [tab, setTab] = useKept('tab', 0);
  const [message, setMessage] = useState<string>();
  const { PayoutFetchValidId, CreateCebuanaRemittancePayout } = useActions();

  const { B_FN, B_LN, B_MN, B_BD } = remittance.Beneficiary ?? {};
  const owner = { fname: B_FN, lname: B_LN, mname: B_MN, birthdate: dayOf(B_BD) };
  const top = (
    <>
      <PartnerHeading title="Cebauna Payout" logo="cebuana" />
      <TabStrip
        isUnderHeading
        tabs={tabs}
        active={tabs[tab]}
        onChange={(next) => setTab(tabs.indexOf(next))}
      />
    </>
  );
  return (
    <>
      <TabPage isShown={tab === 0}>
        <ChooseId remittance={remittance} owner={owner} top={top} />
      </TabPage>
      <TabPage isShown={tab === 1}>
        <IdForm
          top={
            <>
              {top}
              <SectionHeading title="Upload Identification" />
            </>
          }
          fetchTypes={PayoutFetchValidId}
          typePlaceholder="Please select ID"
          expiryLabel="Expiry Date"
          buttonLabel="Register"
          register={(id: NewId) => CreateCebuanaRemittancePayout(owner, id, remittance.refNo)}
          onRegistered={({ data }) => setMessage(data.M || idSubmitted)}
          onCancel={NavigationService.goBack}
        />
      </TabPage>
      <BasicInfo visible={message !== undefined} message={message} onClose={() => setMessage(undefined)} />
    </>
  );
}
