import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import type { Plugin } from 'vite';
import { findChromium } from '../browser/chromium.mts';
import { type BuildServer, serveBuild } from '../browser/serveBuild.mts';

export interface Visit {
  /** Milliseconds until there is a text that the script has drawn. */
  firstScreen: number;
  /** Milliseconds until nothing on that screen is loading any more. */
  wholeScreen: number;
}

/** How long a browser that has just started is busy with itself. */
const REST = 3000;
const WARM_UPS = 2;

/**
 * The middle of several first visits to each build. They take turns, so that other work hits all alike. No debugger
 * is attached: with one, the browser reads the whole script again as soon as a library catches an error.
 */
export async function firstVisits(folders: readonly string[], runs: number): Promise<Visit[]> {
  const visits = folders.map((): Visit[] => []);
  const all = Promise.withResolvers<void>();
  const servers: BuildServer[] = [];
  const nextAddress = (): string => {
    const count = visits.flat().length;
    if (count === (WARM_UPS + runs) * folders.length) all.resolve();
    // A host that the browser doesn't know yet has nothing stored.
    return servers[count % folders.length]!.address.replace('127.0.0.1', `visit${count}.localhost`);
  };
  for (const [index, folder] of folders.entries()) {
    const report = (visit: Visit) => {
      visits[index]!.push(visit);
      return nextAddress();
    };
    servers.push(await serveBuild(folder, [withProbe(folder, report)]));
  }
  const profile = mkdtempSync(join(tmpdir(), 'first-visits-'));
  const browser = spawn(findChromium()!, [
    '--headless=new',
    '--no-sandbox',
    '--no-first-run',
    '--window-size=390,844',
    '--host-resolver-rules=MAP *.localhost 127.0.0.1',
    `--user-data-dir=${profile}`,
    `data:text/html,<script>setTimeout(() => location.href = "${nextAddress()}", ${REST})</script>`,
  ]);
  await all.promise;
  browser.kill('SIGKILL');
  await once(browser, 'exit');
  rmSync(profile, { recursive: true, force: true, maxRetries: 9 });
  await Promise.all(servers.map((server) => server.close()));
  return visits.map((own) => middleOf(own.slice(WARM_UPS)));
}

function middleOf(visits: readonly Visit[]): Visit {
  const middle = (figure: keyof Visit) =>
    visits.map((visit) => visit[figure]).sort((a, b) => a - b)[Math.floor(visits.length / 2)]!;
  return { firstScreen: middle('firstScreen'), wholeScreen: middle('wholeScreen') };
}

/** The page tells how long it took, and learns where to go next. */
const withProbe = (folder: string, report: (visit: Visit) => string): Plugin => ({
  name: 'first-visits',
  configurePreviewServer({ middlewares }) {
    middlewares.use(async (request, response, next) => {
      if (request.url === '/') {
        const page = readFileSync(join(folder, 'index.html'), 'utf8');
        response.setHeader('content-type', 'text/html');
        response.end(page.replace('<head>', `<head><script>(${probe})()</script>`));
      } else if (request.url === '/visited') {
        response.end(report(JSON.parse(await text(request))));
      } else next();
    });
  },
});

function probe(): void {
  let firstScreen = 0;
  new MutationObserver(async (_, observer) => {
    const root = document.getElementById('root');
    if (document.getElementById('start') || !root?.textContent?.trim()) return;
    firstScreen ||= performance.now();
    if (root.querySelector('[data-testid=loader]')) return;
    observer.disconnect();
    const visit: Visit = { firstScreen, wholeScreen: performance.now() };
    const answer = await fetch('/visited', { method: 'POST', body: JSON.stringify(visit) });
    location.href = await answer.text();
  }).observe(document, { childList: true, characterData: true, subtree: true });
}
