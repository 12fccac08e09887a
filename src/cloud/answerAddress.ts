/** These run or read something in place of opening another app. */
const UNSAFE = /^\s*(javascript|data|file):/i;

/** Where a service that has asked for access gets its answer: its own address with the answer in the query. */
export function answerAddress(redirectUri: string, answer: Readonly<Record<string, string>>): string {
  if (UNSAFE.test(redirectUri)) throw new Error('No service gets its answer at such an address');
  return `${redirectUri}${redirectUri.includes('?') ? '&' : '?'}${new URLSearchParams(answer)}`;
}
