/** Addresses that open the app, and those that it opens elsewhere. */
import { answers } from './answers.mjs';
import { emit } from './engine.mjs';
import { openForm } from './foreground.mjs';

const { host } = globalThis;

const links = answers({
  getInitialURL: async () => host.launch.link ?? null,
  canOpenURL: async () => true,
});

/** Phones differ in what they are given. */
const share = async ({ message, activityItemSources: [{ item }] = [{}] }) => {
  const success = await openForm('Who gets it?');
  if (success) host.kept.set('shared', message ?? item.default.content);
  return { success };
};

export const linkModules = {
  IntentAndroid: links,
  LinkingManager: links,
  RNShare: answers({ getConstants: () => ({}), open: share }),
};

/** The address in what was shared last. */
export const readShared = () => /https?:\S+/.exec(host.kept.get('shared') ?? '')?.[0];

export const openLink = (url) => emit('url', { url });

/**
 * Android has the next link take the place of the one that started the app, or a plain start, as native/withOneUsePerLink
 * says. An iPhone goes on telling the first, and hands the next to the root component, as native/withLaunchProperties says.
 */
export const replaceLaunchLink = (link) => {
  if (host.os === 'ios') return { link };
  host.launch.link = link;
  return {};
};
