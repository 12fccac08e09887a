import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';

/** Makes the build that a measurement drives, unless there is one. */
export function ensureBuild(): void {
  if (existsSync('dist/index.html')) return;
  // Windows starts no script by its name. `npm run` tells where npm's own is.
  execFileSync(process.execPath, [process.env.npm_execpath!, 'run', 'export'], { stdio: 'ignore' });
}
