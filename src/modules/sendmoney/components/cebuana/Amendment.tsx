import { useState } from 'react';

import { shown } from '../../../../api/answers';
import { MoreLink } from '../../../../components/MoreLink';
import { ReadOnlyField } from '../../../../components/ReadOnlyField';
import { SectionHeading } from '../../../../components/SectionHeading';
import { StepButtons } from '../../../../components/StepButtons';
import { TabPage } from '../../../../components/TabPage';
import { beneficiaryName, type CebuanaBeneficiary } from '../../../../flows/clients/cebuana';
import { ClientLines } from '../../../../flows/clients/ClientLines';
import { ReferenceSearch } from '../../../../flows/clients/ReferenceSearch';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useErrorHandler } from '../../../../store/reportError';
import { useRequest } from '../../../../store/useRequest';
import { useActions } from '../../requests';
import { navigate } from '../../routes';
import { BeneficiaryChoice } from './BeneficiaryChoice';
import { SenderLines } from './SenderLines';

const heading = 'Cebuana Amendment';

/** Looks up what was sent, and asks what another beneficiary will cost. Nothing changes one yet. */
export function Amendment() {
  const { CebuanaAmendmentReference, ProceedCebuanaAmmend } = useActions();
  const handleError = useErrorHandler();
  const [chosen, setChosen] = useState<CebuanaBeneficiary>();
  const [isEditing, setIsEditing] = useState(false);
  const search = useRequest(CebuanaAmendmentReference, { showsRefusal: true });
  const fee = useRequest(ProceedCebuanaAmmend);

  const { Sender: sender = {}, Beneficiary: first = {}, Rates: rates = {} } = search.reply ?? {};
  const beneficiary = chosen ?? first;

  function amend() {
    if (Number(beneficiary.B_ID) === Number(first.B_ID)) handleError('No changes were made.');
    else fee.ask(rates);
  }

  return (
    <>
      <TabPage isShown={!isEditing}>
        <ReferenceSearch
          heading={heading}
          logo="cebuana"
          onSearch={(reference) => {
            setChosen(undefined);
            search.ask(reference);
          }}
          search={search}
          foot={
            search.reply && (
              <StepButtons
                label="Amend"
                isBusy={fee.isBusy}
                onNext={amend}
                onCancel={NavigationService.goBack}
              />
            )
          }
        >
          {search.reply && (
            <>
              <SectionHeading title="Search Result" />
              <ReadOnlyField label="Reference Number" value={search.reply.refNo} />
              <SenderLines sender={sender} />
              <SectionHeading title="Beneficiary Details">
                <MoreLink label="Edit" onPress={() => setIsEditing(true)} />
              </SectionHeading>
              <ClientLines
                person="Beneficiary"
                id={shown(beneficiary.B_ID)}
                name={beneficiaryName(beneficiary)}
              />
            </>
          )}
        </ReferenceSearch>
      </TabPage>
      {isEditing && (
        <BeneficiaryChoice
          service={heading}
          sender={sender}
          onNew={() => navigate('AddCebuanaBeneficiary', { sender })}
          onLeave={() => setIsEditing(false)}
          onNext={setChosen}
          nextLabel="Select"
        >
          <SenderLines sender={sender} />
          <SectionHeading title="Edit Beneficiary Details">
            <MoreLink label="Cancel Edit" onPress={() => setIsEditing(false)} />
          </SectionHeading>
        </BeneficiaryChoice>
      )}
    </>
  );
}
