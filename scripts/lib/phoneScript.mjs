import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

/** Megabytes: what Android reads at each start. */
export const phoneScriptGoal = 12;

export const phoneScriptSize = (folder) => {
  const scripts = join(folder, '_expo/static/js/android');
  const sizes = readdirSync(scripts)
    .filter((name) => name.endsWith('.hbc'))
    .map((name) => statSync(join(scripts, name)).size);
  return Math.round(Math.max(...sizes) / 100_000) / 10;
};
