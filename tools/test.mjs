/** Everything that must pass: `npm test`. Names of test files run only these, without a browser. */
import { spawn } from 'node:child_process';
import { globSync, statSync } from 'node:fs';
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { run } from 'node:test';
import { spec } from 'node:test/reporters';
import { findBrowser } from './browser/browser.mjs';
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

/** Gives the outcome of each test, with its file. */
async function runInBrowser(files, concurrency) {
  const outcomes = [];
  const note =
    (passed) =>
    ({ name, file, details }) =>
      details.type !== 'suite' && outcomes.push({ name, file, passed });
  const tests = run({ files, concurrency, timeout: 600_000 })
    .on('test:pass', note(true))
    .on('test:fail', note(false));
  for await (const text of tests.compose(spec)) process.stdout.write(text);
  return outcomes;
}

/**
 * These tests alone run in real time, so a stall of the machine can fail one. Its file then gets one
 * more try, by itself, and the report names the test either way.
 */
async function browserTests() {
  process.env.NORVEK_PAGE = join(root, 'dist', 'test');
  await build('web', process.env.NORVEK_PAGE);
  await findBrowser();
  const size = (file) => statSync(file).size;
  const files = globSync(join(root, 'tools', 'browser', '*.test.mjs'));
  // The last one to begin must not be a long one.
  files.sort((a, b) => size(b) - size(a));
  // They wait more than they work.
  let outcomes = await runInBrowser(files, Math.max(2, availableParallelism() >> 1));
  const failures = outcomes.filter(({ passed }) => !passed);
  const again = files.filter((path) => failures.some(({ file }) => file === path));
  if (again.length > 0) {
    const settled = outcomes.filter(({ file }) => !again.includes(file));
    outcomes = [...settled, ...(await runInBrowser(again, 1))];
    for (const { name } of failures) console.log(`Failed at the first try: ${name}`);
  }
  const failed = outcomes.filter(({ passed }) => !passed).length;
  return { passed: outcomes.length - failed, failed };
}

const files = process.argv.slice(2);
const results = [await unitTests(files)];
if (files.length === 0) results.push(await browserTests());

if (results.every(({ passed, failed }) => passed + failed === 0)) {
  console.error(`No test matches ${files.join(' ')}`);
  process.exit(1);
}

const sum = (key) => results.reduce((total, result) => total + result[key], 0);
console.log(`${sum('passed')} passed, ${sum('failed')} failed`);
process.exit(sum('failed') > 0 ? 1 : 0);
