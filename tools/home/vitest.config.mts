import base from '../../vitest.config.mts';

export default { ...base, test: { ...base.test, include: ['tools/home/furnish.ts'] } };
