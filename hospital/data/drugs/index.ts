/*
 * Puts the whole catalogue together from four lists. Three are unpacked as shelves of packs, while
 * herbs are parsed here from lines of names and prices.
 */
import { createChance } from '../chance';
import { herbs } from './herbs';
import { injection } from './injection';
import { patent } from './patent';
import { shelved, unpack, type Drug } from './shelf';
import { western } from './western';

export { processTypes } from './herbs';
export { withoutGuide, type Drug } from './shelf';

function weighHerbs(): Drug[] {
  // The fixed seed repeats the same makers and ratios in each catalogue. Adding a herb in the
  // middle changes them for those after it.
  const { between, pick } = createChance(2);
  // A listed price of 0.05 is stored as 5000 cents per kilogram.
  return Object.entries(herbs)
    .flatMap(([processingCode, list]) => [...list.matchAll(/(\S+) ([\d.]+)/g)].map(([, name, price]) => ({ processingCode, name: name!, price: Number(price) })))
    .map(({ processingCode, name, price }, index) => ({
      ...shelved('002', index + 1, pick),
      drugName: name,
      genericName: name,
      specification: '中药饮片',
      useUnit: 'g',
      packAgeUnit: 'g',
      price: Math.round(price * 100_000),
      rewardRatio: between(8, 25),
      salesTaxRate: 9,
      processingCode,
      indication: '按医师处方配伍使用。',
      caution: '请遵医嘱，不可自行加量。',
    }));
}

/** What the platform's pharmacies sell, by category. */
export const createDrugs = (): Drug[] => [
  ...unpack('001', western),
  ...weighHerbs(),
  ...unpack('003', injection),
  ...unpack('004', patent),
];
