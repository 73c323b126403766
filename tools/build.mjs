/** Bundles the app for one platform, quietly: the bundler is heard only when it fails. */
import { spawn } from 'node:child_process';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

export function run(command, args, options = {}) {
  return new Promise((done, fail) => {
    const child = spawn(command, args, { cwd: root, ...options });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream?.on('data', (text) => {
        output += text;
      });
    }
    child.on('error', fail);
    child.on('close', (code) => {
      if (code === 0) done(output);
      else fail(new Error(`${command} ${args.join(' ')} ended with ${code}\n${output}`));
    });
  });
}

export const build = (platform, folder) =>
  run('expo', ['export', '--platform', platform, '--output-dir', folder], {
    env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1' },
  });
