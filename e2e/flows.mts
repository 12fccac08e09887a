import { globSync, readFileSync } from 'node:fs';

/** With their first pages, as in `RootGroupScreen: { component: pageStack(groupFlowPages, 'GroupDeviceSelectionScreen')`. */
export const flows = globSync('src/screens/*/routes.ts').flatMap((file) =>
  [...readFileSync(file, 'utf8').matchAll(/(\w+): \{\s*component: [^']+'(\w+)'/g)].map(([, flow, name]) => ({
    flow: flow!,
    name: name!,
  })),
);
