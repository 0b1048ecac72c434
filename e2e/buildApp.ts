import { exportApp } from '../scripts/lib/export.mjs';

/** Journeys run through the release build, as people get it. */
export default () => {
  if (process.env.JOURNEY_BUILD) return;
  process.env.JOURNEY_BUILD = exportApp('dist', ['web']);
};
