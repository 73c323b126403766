/** Everything that must pass: `npm test`. Names of test files run only these, without a browser. */
import { spawn } from 'node:child_process';
import { globSync } from 'node:fs';
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { run } from 'node:test';
import { spec } from 'node:test/reporters';
import { build, root } from './build.mjs';

async function unitTests(files) {
  const folder = await mkdtemp(join(tmpdir(), 'norvek-'));
  const report = join(folder, 'report.json');
  const args = ['--silent', '--json', `--outputFile=${report}`, ...files];
  const quiet = ['ignore', 'ignore', 'inherit'];
  const code = await new Promise((done) => {
    spawn('jest', args, { cwd: root, stdio: quiet }).on('close', done);
  });
  const { numPassedTests, numFailedTests, numFailedTestSuites } = JSON.parse(
    await readFile(report, 'utf8'),
  );
  await rm(folder, { recursive: true });
  return {
    passed: numPassedTests,
    failed: Math.max(numFailedTests, numFailedTestSuites, code && 1),
  };
}

async function browserTests() {
  process.env.NORVEK_PAGE = join(root, 'dist', 'test');
  await build('web', process.env.NORVEK_PAGE);
  const count = { passed: 0, failed: 0 };
  const files = globSync(join(root, 'tools', 'browser', '*.test.mjs'));
  const tests = run({ files, concurrency: 2, timeout: 300_000 })
    .on('test:pass', ({ details }) => details.type !== 'suite' && count.passed++)
    .on('test:fail', ({ details }) => details.type !== 'suite' && count.failed++);
  for await (const text of tests.compose(spec)) process.stdout.write(text);
  return count;
}

const files = process.argv.slice(2);
const results = [await unitTests(files)];
if (files.length === 0) results.push(await browserTests());

const sum = (key) => results.reduce((total, result) => total + result[key], 0);
console.log(`${sum('passed')} passed, ${sum('failed')} failed`);
process.exit(sum('failed') > 0 ? 1 : 0);
