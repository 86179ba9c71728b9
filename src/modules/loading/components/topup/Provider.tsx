import { shown } from '../../../../api/answers';
import { OperatorIcon } from '../../../../components/icons';
import { SheetList } from '../../../../components/SheetList';
import { SheetScreen } from '../../../../components/SheetScreen';
import { useRefilledList } from '../../../../components/useRefilledList';
import { listFailure } from '../../../../flows/useChoices';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { useRequest } from '../../../../store/useRequest';
import { useActions } from '../../requests';
import { navigate } from '../../routes';
import { TopUpRow } from './TopUpRow';
import { useTopUp } from './useTopUp';

/** Offers the operators that reach the number. */
export default function Provider() {
  const { flag, provider, number, countryName } = useTopUp();
  const destination = { flag, provider, number, countryName };
  const { DingFetchProviders } = useActions();
  const fetching = useRequest(DingFetchProviders);
  useOnOpen(() => fetching.ask(destination));
  const operators = useRefilledList(fetching.reply?.data.D?.Items);

  return (
    <SheetScreen
      heading="Select Operator"
      list={
        <SheetList
          data={operators}
          isLoading={fetching.isBusy || !operators}
          emptyText={listFailure(fetching.error)}
          renderItem={({ item: operator }) => (
            <TopUpRow
              picture={{ uri: operator.LogoUrl }}
              standIn={OperatorIcon(shown(operator.Name))}
              title={shown(operator.Name)}
              onPress={() => navigate('PlanCodes', { ...destination, operator })}
            />
          )}
        />
      }
    />
  );
}
