import { exportApp } from './lib/export.mjs';
import { firstDownload, firstDownloadByRoom, sizeGoal } from './lib/firstDownload.mjs';
import { prepare } from './lib/install.mjs';
import { phoneScriptGoal, phoneScriptSize } from './lib/phoneScript.mjs';

await prepare();

const site = exportApp('dist/web', ['web']);
const kilobytes = firstDownload(site);
const megabytes = phoneScriptSize(exportApp('dist/phones', ['android', 'ios']));

console.log('Built for the browser, Android and iOS. What the first download holds, in kB:\n');
for (const [room, size] of firstDownloadByRoom(site).filter(([, size]) => size > 1)) {
  console.log(`${String(size).padStart(5)}  ${room}`);
}
console.log(
  `\nFirst download: ${kilobytes} kB of ${sizeGoal} kB. Android's file: ${megabytes} MB of ${phoneScriptGoal} MB.`,
);

if (kilobytes > sizeGoal) {
  console.error('The first download has outgrown its goal. Load what the first screen does not need later.');
}
if (megabytes > phoneScriptGoal) console.error("Android's file has outgrown its goal.");
if (kilobytes > sizeGoal || megabytes > phoneScriptGoal) process.exit(1);
