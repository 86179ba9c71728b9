import { DefaultService, ServiceCatalogue, type ServiceSection } from '../../flows/services/catalogue';
import type { Biller } from '../billspayment/billers';
import { prefixSearch } from './prefixSearch';

/** What a search over all services finds. */
export type Service = CataloguedService | Biller;
export type CataloguedService = (typeof ServiceCatalogue)[number];

export const isBiller = (service: Service): service is Biller => 'billerName' in service;

export function searchServices(query: string, billers: Biller[]): ServiceSection<Service>[] {
  if (query === '') return DefaultService;
  return prefixSearch<Service>(
    [...ServiceCatalogue, ...billers],
    query,
    (service) => [nameOf(service)],
    groupOf,
  );
}

const nameOf = (service: Service) => (isBiller(service) ? (service.billerDesc ?? '') : service.name);
const groupOf = (service: Service) =>
  isBiller(service) ? (service.billerGroup ?? 'Bills') : service.category;
