import { describe, expect, test, vi } from 'vitest';
import { stdlib } from './stdlib';

const { array, number, object, string, uuid, version } = stdlib;

describe('versions', () => {
  test.each([
    [undefined, '5.0.12', false],
    ['', '5.0.12', true],
    ['2994', '5.0.12', true],
    ['5.0.11', '5.0.12', false],
    ['5.0.12', '5.0.12', true],
    ['5.0.12-beta', '5.0.12', false],
    ['5.1', '5.0.12', true],
    ['5.0.11', 'unknown', true],
  ])('firmware %s against a minimum of %s: feature %s', (firmware, minimum, expected) => {
    expect(version.checkFeature(firmware, minimum)).toBe(expected);
  });

  test.each([
    ['5.0.9', '5.0.10', true],
    ['5.0.10', '5.0.9', false],
    ['1.0.0-beta.2', '1.0.0-beta.10', true],
    ['5.1', '5.2.0', false],
    [undefined, '5.2.0', false],
  ])('%s is lower than %s: %s', (a, b, isLower) => {
    expect(version.ltSafe(a, b)).toBe(isLower);
  });

  test('the strict comparison refuses what is no version', () => {
    expect(() => version.lt('5.1', '5.2.0')).toThrow();
  });

  test('prerelease identifiers come as texts and numbers', () => {
    expect(version.prerelease('1.18.0-alpha.3')).toEqual(['alpha', 3]);
    expect(version.prerelease('1.18.0')).toBeNull();
  });
});

describe('numbers', () => {
  test.each([
    [50, [0, 100], [0, 1000], 500],
    [-5, [0, 100], [0, 1000], 0],
    [150, [0, 100], [0, 1000], 1000],
    [10, [0, 10, 10, 20], [0, 1, 5, 6], 1],
    [15, [0, 10, 10, 20], [0, 1, 5, 6], 5.5],
    [5, [0, 10], [100, 0], 50],
  ])('%d over %j onto %j gives %d', (x, input, output, expected) => {
    expect(number.interpolate(x, input, output)).toBe(expected);
  });

  test.each([
    [[2, 1], [1], 'input must be increasing'],
    [[1], [1], 'input length must be > 0 and must match output length'],
    [[1, 2], [1], 'input length must be > 0 and must match output length'],
  ])('points %j onto %j: %s', (input, output, message) => {
    expect(() => number.interpolate(1, input, output)).toThrow(message);
  });

  test('the minimum wins over a smaller maximum', () => {
    expect(number.clamp(5, 10, 1)).toBe(10);
  });
});

describe('texts', () => {
  test.each([
    ['My Living Room', 'my-living-room', 'My Living Room'],
    ['myNetwork_2', 'my-network-2', 'MyNetwork_2'],
    ['living room  two', 'living-room-two', 'Living Room  Two'],
    ['élan vital', 'élan-vital', 'Élan Vital'],
    ['', '', ''],
  ])('%j: kebab case %j, title case %j', (text, kebab, title) => {
    expect([string.kebabCase(text), string.titleCase(text)]).toEqual([kebab, title]);
  });

  test('a missing text is empty, a missing list is not', () => {
    expect([string.isEmpty(undefined), string.isEmpty(' '), array.isEmpty(undefined)]).toEqual([
      true,
      false,
      false,
    ]);
  });
});

describe('lists and records', () => {
  test('groups keep the order of first appearance, also under odd names', () => {
    const rooms = ['B', 'A', '__proto__', 'B'].map((room, id) => ({ room, id }));
    const groups = array.groupBy(rooms, ({ room }) => room);
    expect(Object.entries(groups).map(([room, devices]) => [room, devices.map(({ id }) => id)])).toEqual([
      ['B', [0, 3]],
      ['A', [1]],
      ['__proto__', [2]],
    ]);
  });

  test('six entries give six fractions', () => {
    expect(array.interpolationRange([1, 2, 3, 4, 5, 6])).toEqual([0, 0.2, 0.4, 0.6, 0.8, 1]);
  });

  test('a key may be a number or a path', () => {
    const models = { 1000: { state: { on: true } } };
    expect([object.has(models, 1000), object.has(models, '1000.state.on'), object.has(null, 'a')]).toEqual([
      true,
      true,
      false,
    ]);
  });
});

test('a new UUID is of version 4 and in upper case', () => {
  expect(uuid.v4()).toMatch(/^[0-9A-F]{8}-[0-9A-F]{4}-4[0-9A-F]{3}-[89AB][0-9A-F]{3}-[0-9A-F]{12}$/);
  expect(uuid.v4()).not.toBe(uuid.v4());
});

test('while a slider moves, the first and the last value always go out', () => {
  vi.useFakeTimers();
  const sent: number[] = [];
  const send = stdlib.function.throttle((value: number) => sent.push(value), 300, {
    leading: true,
    trailing: true,
  });
  for (let value = 0; value < 10; value++) {
    send(value);
    vi.advanceTimersByTime(100);
  }
  vi.runAllTimers();
  vi.useRealTimers();
  expect(sent).toEqual([0, 2, 5, 8, 9]);
});
