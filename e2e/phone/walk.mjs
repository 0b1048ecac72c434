import { startBackend } from '../../scripts/lib/backend.mjs';
import { stopWithProcess } from '../../scripts/lib/children.mjs';
import { journey } from './journey.mjs';
import { openPhone } from './phone.mjs';
import { readyScript } from './script.mjs';

stopWithProcess();

const [, , os] = process.argv;
const scriptFile = readyScript(os);
const backend = await startBackend();
const phone = openPhone({ os, scriptFile, backend: backend.url });

let hasArrived = true;
for (const [step, take] of Object.entries(journey)) {
  const started = Date.now();
  try {
    await take(phone);
    console.log(`✓ ${step} (${Date.now() - started} ms)`);
  } catch (error) {
    console.log(`✗ ${step}: ${error.message}. The phone shows:\n${phone.tree()}`);
    for (const caught of phone.caught()) console.log(`The app has caught: ${caught}`);
    hasArrived = false;
    break;
  }
}

const findings = phone.findings();
for (const [kind, texts] of findings) {
  console.log(`\n${kind}`);
  for (const text of texts) console.log(`  ✗ ${text}`);
}
await backend.close();
process.exit(hasArrived && findings.size === 0 ? 0 : 1);
