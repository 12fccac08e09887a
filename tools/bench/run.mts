import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';
import { type InlineConfig, runnerImport } from 'vite';

/** One line of the table that `npm run bench` prints. */
export interface Measurement {
  name: string;
  value: number;
  unit: string;
}

const { default: testConfig } = await import('../../vitest.config.mts');
const { plugins, resolve: resolution } = testConfig as InlineConfig;

const folder = import.meta.dirname;
const wanted = process.argv[2] ?? '';
for (const file of readdirSync(folder).filter(
  (name) => name.endsWith('.bench.ts') && name.includes(wanted),
)) {
  const { module } = await runnerImport<{ run(): Promise<Measurement[]> }>(resolve(folder, file), {
    configFile: false,
    plugins,
    resolve: resolution,
  });
  for (const { name, value, unit } of await module.run()) {
    const figure = value.toLocaleString('en', { maximumSignificantDigits: 4 });
    console.log(`${name.padEnd(60)} ${figure.padStart(10)} ${unit}`);
  }
}
process.exit();
