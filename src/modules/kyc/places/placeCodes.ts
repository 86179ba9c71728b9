import type { Details, PlaceCodes } from '../application';
import { addressData } from './addressData';

/** Dropdowns show places by their names, which say where they belong only together with their province. */
const provinceCode = (province: string) =>
  addressData.provinces.find(({ name }) => name === province)?.id ?? false;

export const townsOf = (province: string) => addressData.getCityMunByProvince(provinceCode(province) || '');

export const townCode = (province: string, town: string) =>
  townsOf(province).find(({ name }) => name === town)?.id ?? false;

export const placeCodes = (details: Details): PlaceCodes => ({
  birthProvinceCode: provinceCode(details.bprovince),
  birthCityCode: details.birthCityCode || undefined,
  addressProvinceCode: provinceCode(details.addressProvince),
  addressCityCode: townCode(details.addressProvince, details.addressCity),
});
