import { tarvoScreens } from '../../../flows/clients/tarvoScreens';
import { useActions } from '../requests';
import { navigate, to } from '../routes';

export const { LookUp, Confirmation, Receipt } = tarvoScreens({
  kind: 'Cash In',
  entry: to('TarvoCashIn'),
  useRequests: () => {
    const codes = useActions();
    return {
      codes,
      find: codes.TarvoCashInCheckReferenceNumber,
      pay: codes.TarvoCashInSubmitTransaction,
    };
  },
  onFound: (transaction) => navigate('TarvoCashInFinalSummary', { transaction }),
});
