import { useState } from 'react';

import { ReadOnlyField } from '../../../../components/ReadOnlyField';
import { SectionHeading } from '../../../../components/SectionHeading';
import { CebuanaParties } from '../../../../flows/clients/CebuanaParties';
import { ReferenceRow } from '../../../../flows/clients/ReferenceRow';
import { TransactionSummary } from '../../../../flows/payment/TransactionSummary';
import { addMoney, moneyText } from '../../../../money';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useRequest } from '../../../../store/useRequest';
import { useActions } from '../../requests';
import type { CebuanaAnswer } from '../../requests/cebuana';
import { startAgain } from '../../routes';
import { AnswerDialog } from './AnswerDialog';

interface TakeBackProps {
  heading: string;
  buttonLabel: string;
  /** 1 cancels, 2 refunds */
  mode: 1 | 2;
}

/** Looks up what was sent, and gets the money back. */
export function TakeBack({ heading, buttonLabel, mode }: TakeBackProps) {
  const { CebuanaAmendmentReference, CebuanaCancelTransaction } = useActions();
  const search = useRequest(CebuanaAmendmentReference, { showsRefusal: true });
  const [answer, setAnswer] = useState<CebuanaAnswer>();
  const found = search.reply;
  const ending = useRequest(CebuanaCancelTransaction, {
    onReply: setAnswer,
  });
  const { CUR_CODE, PA, SF } = found?.Rates ?? {};
  return (
    <>
      <TransactionSummary
        heading={null}
        missingPassword={found && 'This field is required.'}
        hasEye
        fees={[['Charge', moneyText(SF)]]}
        total={moneyText(addMoney(PA, SF))}
        buttonLabel={found && buttonLabel}
        request={ending}
        onConfirm={(password) => found && ending.ask(found, mode, password)}
        onCancel={NavigationService.goBack}
      >
        <ReferenceRow
          heading={heading}
          logo="cebuana"
          onSearch={(reference) => {
            // The look-up shows what became of an unknown outcome.
            ending.clear();
            search.ask(reference);
          }}
          search={search}
        />
        {found && (
          <>
            <CebuanaParties remittance={found} reference={found.refNo} />
            <SectionHeading title="Transaction  Details" />
            <ReadOnlyField label="Currency" value={CUR_CODE} />
            <ReadOnlyField label="Principal Amount" value={moneyText(PA)} />
          </>
        )}
      </TransactionSummary>
      <AnswerDialog answer={answer} onClose={() => startAgain('VudevToCebuana')} />
    </>
  );
}
