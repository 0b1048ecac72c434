import { exportApp } from './lib/export.mjs';
import { firstDownload, sizeGoal } from './lib/firstDownload.mjs';
import { checkNode, installDependencies } from './lib/install.mjs';

checkNode();
installDependencies();

const folder = exportApp('dist', ['web', 'android', 'ios']);
const kilobytes = firstDownload(folder);
console.log(`Built for the browser, Android and iOS. First download: ${kilobytes} kB of ${sizeGoal} kB.`);
if (kilobytes > sizeGoal) {
  console.error('The first download has outgrown its goal. Load what the first screen does not need later.');
  process.exit(1);
}
