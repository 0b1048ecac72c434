import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { exportApp } from '../scripts/lib/export.mjs';

/**
 * Journeys run through the release build, as people get it. It lies outside the repository, where a
 * running development server would follow its every file.
 */
export default () => {
  if (process.env.JOURNEY_BUILD) return;
  const folder = mkdtempSync(join(tmpdir(), 'lindora-'));
  process.env.JOURNEY_BUILD = exportApp(folder, ['web']);
  return () => rmSync(folder, { recursive: true });
};
