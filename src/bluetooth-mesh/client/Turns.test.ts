import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Turns, type Wish } from './Turns';

const pass = (milliseconds = 0) => vi.advanceTimersByTimeAsync(milliseconds);

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** With 100 ms from one message to the next, more or less. */
function openTurns() {
  const turns = new Turns(() => 100);
  const left: string[] = [];
  const say = (name: string, wish: Wish = {}, pause?: number) =>
    turns.take({ ...wish, begun: () => left.push(name) }, pause).catch(() => left.push(`no ${name}`));
  return { turns, left, say };
}

test('after a pause nobody waits, and then one message leaves after the other, the most urgent first', async () => {
  const { left, say } = openTurns();
  for (const urgency of ['question', 'copy', 'setup', 'press'] as const) say(urgency, { urgency });
  say('second press', { urgency: 'press' });
  await pass();
  expect(left).toEqual(['question']);
  await pass(250);
  expect(left).toEqual(['question', 'press', 'second press']);
  await pass(200);
  expect(left.slice(3)).toEqual(['setup', 'copy']);
  await pass(1000);
  say('late question', { urgency: 'question' });
  expect(left.at(-1)).toBe('late question');
});

test('what nobody wants any more takes no time', async () => {
  const { turns, left, say } = openTurns();
  say('first');
  const copy = turns.take({ urgency: 'copy', isWanted: () => false });
  say('question', { urgency: 'question' });
  await pass(120);
  expect(left).toEqual(['first', 'question']);
  expect(await copy).toBe(false);
});

test('the phone is quiet while others talk, but not for those who press', async () => {
  const { turns, left, say } = openTurns();
  for (let answer = 0; answer < 10; answer += 1) turns.noteHeard();
  say('question', { urgency: 'question' });
  await pass(500);
  say('press', { urgency: 'press' });
  expect(left).toEqual(['press']);
  await pass(1000);
  expect(left).toEqual(['press', 'question']);
});

test('others who never stop talking keep the phone silent for half a minute at most', async () => {
  const { turns, left, say } = openTurns();
  const others = setInterval(() => turns.noteHeard(), 100);
  await pass(1000);
  say('question', { urgency: 'question' });
  say('setup', { urgency: 'setup' });
  await pass(29_000);
  expect(left).toEqual([]);
  await pass(2000);
  expect(left).toEqual(['setup']);
  await pass(30_000);
  expect(left).toEqual(['setup', 'question']);
  clearInterval(others);
});

test('the end of the connection ends all waiting', async () => {
  const { turns, left, say } = openTurns();
  say('first');
  say('second');
  turns.end();
  say('third');
  await pass(1000);
  expect(left).toEqual(['first', 'no second', 'no third']);
});
