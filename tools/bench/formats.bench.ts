/*
 * Measures how long network documents take to read and write, and how that time grows with their
 * size. One sample home is blown up to two sizes, and the quotient of their times shows the
 * growth. Five times the nodes should take about five times as long if the work is proportional to
 * the size.
 */
import home from '@/mesh/fixtures/home.json';
import { decodeLinvoJsonSync, encodeLinvoJsonSync } from '@/mesh/formats/networkDocument';
import type { Measurement } from './run.mts';

const RUNS = 15;
const SMALL = 100;
const LARGE = 500;

export async function run(): Promise<Measurement[]> {
  // Has to come before the other measurements, which would warm up the decoder. It runs once, and
  // its time includes making the text.
  const first = timeOf(() => decodeLinvoJsonSync(JSON.stringify(home)));
  const small = readingAndWriting(SMALL);
  const large = readingAndWriting(LARGE);
  const growth = `${LARGE / SMALL} times the nodes`;
  return [
    { name: 'Reading the first network after the start', value: first, unit: 'ms' },
    { name: `Reading a network of ${LARGE} nodes`, value: large.reading, unit: 'ms' },
    { name: `Writing a network of ${LARGE} nodes`, value: large.writing, unit: 'ms' },
    { name: `Reading ${growth}`, value: large.reading / small.reading, unit: 'times as long' },
    { name: `Writing ${growth}`, value: large.writing / small.writing, unit: 'times as long' },
  ];
}

function readingAndWriting(size: number): { reading: number; writing: number } {
  // Repeats the sample's nodes in turn: with 3 of them, the fourth entry is the first node again.
  const nodes = Array.from({ length: size }, (_, index) => home.nodes[index % home.nodes.length]);
  const text = JSON.stringify({ ...home, nodes });
  // Decoded outside the clock, so that writing is timed alone.
  const network = decodeLinvoJsonSync(text);
  return {
    reading: quickest(() => decodeLinvoJsonSync(text)),
    writing: quickest(() => encodeLinvoJsonSync(network)),
  };
}

/** The shortest of several runs: other work on the machine only ever adds time. */
const quickest = (work: () => void): number => Math.min(...Array.from({ length: RUNS }, () => timeOf(work)));

/**
 * Fits synchronous work only: a promise would be counted until it is returned, not until it
 * settles.
 */
function timeOf(work: () => void): number {
  const start = performance.now();
  work();
  return performance.now() - start;
}
