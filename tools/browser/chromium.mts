import { spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { createRequire } from 'node:module';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

/** The Chromium to drive: the one named in CHROMIUM_PATH, one on PATH, or the browser driver's own. */
export function findChromium(): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const candidates = [
    process.env.CHROMIUM_PATH,
    ...NAMES.flatMap((name) => folders.map((folder: string) => join(folder, name))),
    chromium.executablePath(),
  ];
  return candidates.find((path) => path && isExecutable(path));
}

function isExecutable(path: string): boolean {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/**
 * Debian's package where we may install packages, the browser driver's own download elsewhere. Either says by itself
 * what goes wrong.
 */
export function installChromium(): void {
  const run = (command: string, ...args: string[]) => spawnSync(command, args, { stdio: 'inherit' });
  const mayInstallPackages = process.getuid?.() === 0 && isExecutable('/usr/bin/apt-get');
  if (mayInstallPackages) {
    run('apt-get', 'update', '-qq');
    // The fonts are for the languages that need their own.
    run('apt-get', 'install', '-y', '-qq', 'chromium', 'fonts-noto-cjk');
  } else {
    const driver = createRequire(import.meta.url).resolve('@playwright/test/cli');
    run(process.execPath, driver, 'install', 'chromium');
  }
}
