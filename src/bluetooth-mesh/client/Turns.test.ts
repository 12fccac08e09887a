/*
 * Checks when messages may leave over one connection: their order by urgency, the pauses between
 * them, and the silence while others talk or nodes have yet to answer. The clock is a fake one
 * that moves when a test calls `pass`, so the moment of a turn can be worked out beforehand. `say`
 * asks for a turn, and `left` collects names in the order in which turns come.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Turns, type Wish } from './Turns';

const pass = (milliseconds = 0) => vi.advanceTimersByTimeAsync(milliseconds);

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** With 100 ms from one message to the next, more or less. */
function openTurns() {
  // A reserve of 7% comes on top, so one message follows the other after 107 ms.
  const turns = new Turns(() => 100);
  const left: string[] = [];
  // `begun` runs within the call of `take` if there is nothing to wait for, so `left` shows such a
  // turn without any `pass`.
  const say = (name: string, wish: Wish = {}, node?: number) =>
    turns
      .take({ ...wish, begun: () => left.push(name) }, undefined, node)
      .catch(() => left.push(`no ${name}`));
  return { turns, left, say };
}

test('after a pause nobody waits, and then one message leaves after the other, the most urgent first', async () => {
  const { left, say } = openTurns();
  for (const urgency of ['question', 'late copy', 'copy', 'setup', 'press'] as const)
    say(urgency, { urgency });
  say('second press', { urgency: 'press' });
  await pass();
  expect(left).toEqual(['question']);
  // The presses leave at 107 and 214 ms, the other three at 321, 428 and 535.
  await pass(250);
  expect(left).toEqual(['question', 'press', 'second press']);
  await pass(300);
  expect(left.slice(3)).toEqual(['setup', 'copy', 'late copy']);
  await pass(1000);
  say('late question', { urgency: 'question' });
  expect(left.at(-1)).toBe('late question');
});

test('half a millisecond before its turn, a message waits for the next whole one', async () => {
  // With the reserve, 150 ms become 160.5. Timers count whole milliseconds, so the wait is rounded
  // up, and the turns come at 0, 161 and 322 ms.
  const turns = new Turns(() => 150);
  const turnsTaken = Promise.all([turns.take({}), turns.take({}), turns.take({})]);
  // Time that passes twice at once has timers without a delay run at the same moment for ever.
  await Promise.all([pass(1000), pass()]);
  expect(await turnsTaken).toEqual([true, true, true]);
}, 5000);

test('what nobody wants any more takes no time', async () => {
  const { turns, left, say } = openTurns();
  say('first');
  // The copy ranks before the question and is asked first, at 107 ms. Its refusal leaves the
  // proxy's time as it was, so the question goes in the same moment.
  const copy = turns.take({ urgency: 'copy', isWanted: () => false });
  say('question', { urgency: 'question' });
  await pass(120);
  expect(left).toEqual(['first', 'question']);
  expect(await copy).toBe(false);
});

test('the phone is quiet while others talk, but not for those who press', async () => {
  const { turns, left, say } = openTurns();
  // Ten times 107 ms keep the proxy busy until 1070. The press at 500 doesn't wait for that, and
  // puts the question off to 1177.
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
  // Both have waited since 1000 ms, so the more urgent one leaves at 31,000. From there the half
  // minute counts anew, and the question follows at 61,000.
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

test('while nodes have yet to answer, no others are asked, and the rest goes on', async () => {
  const { turns, left, say } = openTurns();
  for (const node of [1, 2, 3, 4]) say(`question ${node}`, { urgency: 'question' }, node);
  say('copy', { urgency: 'copy' });
  await pass(400);
  expect(left).toEqual(['question 1', 'copy', 'question 2']);
  turns.noteAnswer(1);
  await pass(10);
  expect(left.at(-1)).toBe('question 3');
  // Silence is an answer, too.
  await pass(800);
  expect(left.at(-1)).toBe('question 4');
});

test.each([
  ['once answers are late, since others talk as well, the phone is quiet for as long', [1, 2], ['press']],
  ['a lamp that answers once it has power keeps nobody waiting', [1], ['question', 'press']],
])('%s', async (_, late, expected) => {
  const { turns, left, say } = openTurns();
  for (const node of late) say(`question ${node}`, { urgency: 'question' }, node);
  await pass(1000);
  // Node 1 took 1000 ms and node 2 took 893, so they are 500 and 393 late. Twice the smaller
  // delay, 786 ms, is the silence. After a single late answer the other delay is still 0, and
  // nobody waits.
  for (const node of late) turns.noteAnswer(node);
  left.length = 0;
  say('question', { urgency: 'question' }, 3);
  await pass(500);
  say('press', { urgency: 'press' });
  expect(left).toEqual(expected);
  await pass(1000);
  expect(left).toContain('question');
});

test('what is for the proxy itself leaves at once, but waits while the proxy lets others hear its answers', async () => {
  const { turns, left, say } = openTurns();
  const tell = (name: string, wish: Wish = {}) =>
    void turns.takeDirect({ ...wish, begun: () => left.push(name) });
  say('first');
  tell('press', { urgency: 'press' });
  expect(left).toEqual(['first', 'press']);
  await pass(120);
  tell('direct');
  // This keeps the proxy busy until 227 ms. The direct message before it took no time, the one
  // after it has to wait.
  turns.noteHeard();
  tell('direct again');
  expect(left.slice(2)).toEqual(['direct']);
  await pass(120);
  expect(left.slice(2)).toEqual(['direct', 'direct again']);
});

test.each(['look', 'question'] as const)(
  'after a %s for the proxy, there is room for its answer',
  async (urgency) => {
    const { turns, left, say } = openTurns();
    void turns.takeDirect({ urgency, begun: () => left.push(urgency) });
    say('setup');
    expect(left).toEqual([urgency]);
    await pass(120);
    expect(left).toEqual([urgency, 'setup']);
  },
);
