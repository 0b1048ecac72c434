import { start, stopWithProcess } from '../../scripts/lib/children.mjs';
import { prepare } from '../../scripts/lib/install.mjs';

await prepare();
stopWithProcess();

const systems = process.env.PHONE ? [process.env.PHONE] : ['android', 'ios'];

/** Each phone has a process and a backend of its own. */
const walk = (os) =>
  new Promise((resolve) => {
    const child = start(process.execPath, ['e2e/phone/walk.mjs', os], {
      onLine: (line) => console.log(systems.length > 1 ? `${os.padEnd(7)} ${line}` : line),
    });
    child.on('close', (status) => resolve(status === 0));
  });

const results = await Promise.all(systems.map(walk));
process.exit(results.every(Boolean) ? 0 : 1);
