import { spawn } from 'node:child_process';
import { mkdirSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';
import { prepare } from './lib/install.mjs';
import { root } from './lib/root.mjs';

await prepare();

const results = join(root, 'node_modules', '.cache', 'lindora-tests');
rmSync(results, { recursive: true, force: true });
mkdirSync(results, { recursive: true });

const run = (args, env = {}) =>
  new Promise((resolve) => {
    const child = spawn(process.execPath, args, { cwd: root, env: { ...process.env, ...env } });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => (output += text));
    child.on('close', (status) => resolve({ passed: status === 0, output }));
  });

const bin = (path) => join('node_modules', path);
const read = (file) => {
  try {
    return JSON.parse(readFileSync(join(results, file), 'utf8'));
  } catch {
    return undefined;
  }
};

const check = (name, args) => async () => {
  const { passed, output } = await run(args);
  return { name, output, passed: passed ? 1 : 0, failed: passed ? 0 : 1 };
};

/** Retries are for machines that build for others meanwhile; what fails twice is broken. */
const retries = Boolean(process.env.CI);
const tellSecondTry = (what) => `passed only at the second try: ${what}`;

const runUnitTests = async (args = []) => {
  rmSync(join(results, 'jest.json'), { force: true });
  const { passed, output } = await run([
    bin('jest/bin/jest.js'),
    '--json',
    `--outputFile=${join(results, 'jest.json')}`,
    '--maxWorkers=50%',
    '--silent',
    ...args,
  ]);
  const {
    numPassedTests = 0,
    numFailedTests = 0,
    numFailedTestSuites = 0,
    testResults = [],
  } = read('jest.json') ?? {};
  return {
    output: output.replace(/^\{"num.*$/m, ''),
    passed: numPassedTests,
    failed: Math.max(numFailedTests, numFailedTestSuites, passed ? 0 : 1),
    failedFiles: testResults.filter(({ status }) => status === 'failed'),
  };
};

const listFailures = ({ name, message, assertionResults }) => {
  const failed = assertionResults.filter(({ status }) => status === 'failed');
  const failures = failed.map(
    ({ title, failureMessages }) => `${title}\n${failureMessages[0].slice(0, 3_000)}`,
  );
  return (failures.length ? failures : [message]).map((failure) => `${relative(root, name)}: ${failure}`);
};

const unitTests = async () => {
  const name = 'Unit and component tests';
  const first = await runUnitTests();
  if (!retries || !first.failedFiles.length) return { name, ...first };
  const second = await runUnitTests(['--runTestsByPath', ...first.failedFiles.map((file) => file.name)]);
  if (second.failed) return { name, ...first, output: first.output + second.output };
  return {
    name,
    passed: first.passed + first.failed,
    failed: 0,
    remarks: first.failedFiles.flatMap(listFailures).map(tellSecondTry),
  };
};

/** Journeys that failed first and passed when tried again. */
const listFlaky = ({ suites = [], specs = [] }) => [
  ...specs.filter(({ tests }) => tests.some(({ status }) => status === 'flaky')).map(({ title }) => title),
  ...suites.flatMap(listFlaky),
];

/** Outside the repository, where a running development server would follow its every file. */
const site = mkdtempSync(join(tmpdir(), 'lindora-'));
process.on('exit', () => rmSync(site, { recursive: true, force: true }));

const buildSite = check('The build for browsers', [
  '--input-type=module',
  '--eval',
  `import { exportApp } from './scripts/lib/export.mjs'; exportApp(${JSON.stringify(site)}, ['web']);`,
]);

const journeys = async () => {
  const { passed, output } = await run(
    [bin('@playwright/test/cli.js'), 'test', '--config=e2e/playwright.config.ts'],
    {
      JOURNEY_BUILD: site,
      JOURNEY_RESULTS: join(results, 'journeys.json'),
    },
  );
  const report = read('journeys.json') ?? {};
  const { expected = 0, flaky = 0, unexpected = 0 } = report.stats ?? {};
  return {
    name: 'Journeys in Chromium',
    output,
    passed: expected + flaky,
    remarks: listFlaky(report).map(tellSecondTry),
    failed: Math.max(unexpected, passed ? 0 : 1),
  };
};

const steps = [
  check('Formatting, lint and import direction', [
    bin('@biomejs/biome/bin/biome'),
    'ci',
    '--max-diagnostics=50',
    '--colors=off',
  ]),
  check('Types', [bin('typescript/bin/tsc'), '--noEmit']),
  check("Only what the phones' script engine knows", [
    bin('typescript/bin/tsc'),
    '--noEmit',
    '--project',
    'tsconfig.phone.json',
  ]),
  check('Generated code is up to date', ['scripts/check-generated.mjs']),
  check('The list of parts that no screen shows', ['scripts/check-spare.mjs']),
];

const walkPhones = check('The app on a phone', ['e2e/phone/run.mjs']);
const phones = async () => {
  const first = await walkPhones();
  if (!retries || !first.failed) return first;
  const second = await walkPhones();
  return second.failed
    ? { ...second, output: first.output + second.output }
    : { ...second, remarks: [tellSecondTry(first.output)] };
};

let passed = 0;
let failed = 0;
const take = async (step) => {
  const started = Date.now();
  const result = await step();
  passed += result.passed;
  failed += result.failed;
  const seconds = Math.round((Date.now() - started) / 1000);
  console.log(`${result.failed ? '✗' : '✓'} ${result.name} (${seconds} s)`);
  for (const remark of result.remarks ?? []) console.log(`  ${remark}`);
  if (result.failed) console.log(result.output);
  return result.failed === 0;
};

// One processor is busy with it for minutes, so it begins at once.
const siteIsBuilt = take(buildSite);
for (const step of steps) await take(step);
// Both leave half of the processors to others. The phones export the app twice: a third export at the same time would
// take more memory than many machines have.
await Promise.all([take(unitTests), siteIsBuilt.then(() => take(phones))]);
if (await siteIsBuilt) await take(journeys);

console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
