import base from '../../vitest.config.mts';

export default { ...base, test: { ...base.test, include: ['tools/evenings/live.ts'], testTimeout: 0 } };
