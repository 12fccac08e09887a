const { spawnSync } = require('node:child_process');

const expo = (args, options) =>
  spawnSync(process.execPath, [require.resolve('expo/bin/cli'), ...args], options);

// Unless it is told the app's id, Expo opens the app as if it were to read a file.
const { stdout } = expo(['config', '--json'], { encoding: 'utf8', stdio: ['ignore', 'pipe', 'inherit'] });
const appId = JSON.parse(stdout).android.package;
const { status } = expo(['run:android', '--app-id', appId, ...process.argv.slice(2)], { stdio: 'inherit' });
process.exitCode = status ?? 1;
