/*
 * Reads and writes the composition data of a node: a page number, five numbers of 16 bits, then
 * elements up to the end of the payload. As `elements` takes all that is left, it has to be the
 * last field of `page`.
 */
import type { ModelId } from '../../values/ModelId';
import { group, kind, list, sigModelId, uint16, vendorModelId } from './fields';

export interface CompositionElement {
  location: number;
  sigModels: ModelId[];
  vendorModels: ModelId[];
}

/** What a node consists of. */
export interface CompositionPage {
  companyIdentifier: number;
  productIdentifier: number;
  vendorIdentifier: number;
  /** How many other nodes it can tell apart from replayed messages. */
  replayListSize: number;
  /** Bit 0 relay, 1 proxy, 2 friend, 3 low power. */
  features: number;
  elements: CompositionElement[];
}

const sigModel = sigModelId('model');
const vendorModel = vendorModelId('model');

const element = kind<CompositionElement>({
  read(from, before) {
    // Both counts come before both lists, so the order of these reads, and of the properties
    // below, is the order of the bytes. Beyond the end `take` gives 0 and marks the reader as
    // failed.
    const location = from.take(16);
    const sigCount = from.take(8);
    const vendorCount = from.take(8);
    return {
      location,
      sigModels: Array.from({ length: sigCount }, () => sigModel.read(from, before)),
      vendorModels: Array.from({ length: vendorCount }, () => vendorModel.read(from, before)),
    };
  },
  write(
    to,
    { location, sigModels, vendorModels } = { location: 0, sigModels: [], vendorModels: [] },
    before,
  ) {
    to.put(location, 16);
    // A count has one byte, so more than 255 models of a kind throw a RangeError.
    to.put(sigModels.length, 8);
    to.put(vendorModels.length, 8);
    for (const model of sigModels) sigModel.write(to, model, before);
    for (const model of vendorModels) vendorModel.write(to, model, before);
  },
});

const page = group(
  'page',
  uint16('companyIdentifier'),
  uint16('productIdentifier'),
  uint16('vendorIdentifier'),
  uint16('replayListSize'),
  uint16('features'),
  list('elements', element),
);

/** Page 0 of the composition data, the one that every node has. */
export const compositionPage = kind<CompositionPage>({
  read(from, before) {
    // After `fail` nothing is left, so the read below gives zeros and no elements, and `decode`
    // drops them.
    if (from.take(8) !== 0) from.fail();
    return page.read(from, before);
  },
  write(to, value, before) {
    to.put(0, 8);
    page.write(to, value, before);
  },
});
