import { ServiceGrid, type Service as Tile } from '../../../flows/services/ServiceGrid';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { sentenceCase } from '../../../sentenceCase';
import { useStore } from '../../../store/useStore';
import type { Biller } from '../../billspayment/billers';
import { logoOf } from '../../billspayment/logo';
import { useActions } from '../../billspayment/requests';
import { isBiller, searchServices, type CataloguedService } from '../serviceSearch';
import { SearchScreen } from './SearchScreen';

/** Finds any service, and any company whose bills can be paid. */
export default function AllService() {
  const { billers, isLoad, isCurrent } = useStore(({ bills }) => bills.billers);
  const { getBillers } = useActions();
  useOnOpen(getBillers);

  return (
    <SearchScreen
      placeholder="Search services"
      isLoading={isLoad}
      emptyText={isCurrent ? undefined : 'The billers could not be loaded. Please search again later.'}
      search={(query) => searchServices(query, billers)}
    >
      {(rows) => (
        <ServiceGrid
          services={rows.map((row) => (isBiller(row) ? billerTile(row) : serviceTile(row)))}
          refused="notice"
          hasBadges
        />
      )}
    </SearchScreen>
  );
}

function billerTile(biller: Biller): Tile {
  return {
    name: sentenceCase(biller.billerDesc),
    flag: 'bills_payment',
    ...logoOf(biller),
    route: ['BillsPaymentNavigator', { screen: 'InputDetails', params: { title: 'Bills Payment', biller } }],
  };
}

function serviceTile(service: CataloguedService): Tile {
  // From here it leads to the banks.
  return service.name === 'Dragonpay' ? { ...service, flag: 'fund_request' } : service;
}
