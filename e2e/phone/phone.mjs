import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import vm from 'node:vm';
// It comes with tsx.
import { buildSync } from 'esbuild';
import sharp from 'sharp';
import { WebSocket } from 'ws';
import { readBuild } from './build.mjs';
import { layOut } from './layout.mjs';
import { createReport } from './report.mjs';

/** Phones open the app for links of websites over https only. */
const website = 'https://www.lindora.test';

const pathOf = (name) => fileURLToPath(new URL(name, import.meta.url));

/** What the phones' engine lacks of what Node has. */
const missing = readFileSync(pathOf('missing.txt'), 'utf8').trim().split('\n');

const compile = (part) => {
  const { outputFiles } = buildSync({ entryPoints: [pathOf(`native/${part}`)], bundle: true, write: false });
  return new vm.Script(outputFiles[0].text, { filename: part });
};

const drawPhoto = ({ width, height, format = 'jpeg' }) =>
  sharp({ create: { width, height, channels: 3, background: '#00734F' } })
    .toFormat(format)
    .toBuffer();

/** What an app leaves running when the phone closes it. */
const createRun = (findServer) => {
  let isOver = false;
  const sockets = [];
  const unlessOver =
    (start) =>
    (run, delay, ...args) =>
      start(() => isOver || run(...args), delay);
  return {
    ...{ setTimeout: unlessOver(setTimeout), setInterval: unlessOver(setInterval), clearTimeout },
    connect: (address, ...rest) => {
      const socket = new WebSocket(findServer(address), ...rest);
      sockets.push(socket);
      return socket;
    },
    end: () => {
      isOver = true;
      for (const socket of sockets) socket.terminate();
    },
  };
};

/** The app's script for phones runs in it as on a phone; what is native is played. */
export const openPhone = ({ os, scriptFile, backend }) => {
  const source = readFileSync(scriptFile, 'utf8');
  const report = createReport(scriptFile, source);
  const build = readBuild({
    BACKEND_URL: backend,
    SHOW_DEVELOPER_MENU: 'false',
    WEBSITE_DEV: website,
  });
  /** An Android emulator calls this computer by a number. The website's pages come from the backend as well. */
  const findServer = (address) => address.replace('//10.0.2.2', '//localhost').replace(website, backend);
  const fonts = { asked: new Set(), loaded: new Set(build.fonts) };
  const screen = { width: 390, height: 844, scale: 3, insets: { top: 24, right: 0, bottom: 24, left: 0 } };
  const scripts = { app: compile('app.mjs'), screen: compile('screenThread.mjs') };
  const appScript = new vm.Script(source, { filename: 'app.js' });
  /** What outlives a run of the app. */
  const kept = new Map([
    ['cookies', {}],
    ['disk', new Map()],
    ['granted', new Set()],
    ['refusals', new Map()],
  ]);
  process.on('unhandledRejection', (error) =>
    report.add('A failed promise that nobody handles', String(error?.stack)),
  );

  /** A bare engine for a thread of the app. */
  const startEngine = (host, thread) => {
    const engine = vm.createContext({ host, TextEncoder, atob, btoa });
    for (const name of missing) vm.runInContext(`delete ${name}`, engine);
    scripts[thread].runInContext(engine);
    return engine;
  };

  let run;
  let person;
  let readReports;
  /** Opens the app: by hand, or by a link or a notification. */
  const start = (launch = {}) => {
    run?.end();
    run = createRun(findServer);
    // What native/ has of Node. Its parts find each other here, too.
    const host = {
      ...{ os, screen, fonts, build, kept, launch, drawPhoto, randomUUID },
      appConfig: build.config,
      report: report.add,
      layOut: (views) => layOut(views, screen),
      now: () => performance.now(),
      fetch: (address, ...rest) => fetch(findServer(address), ...rest),
      ...run,
    };
    const app = startEngine(host, 'app');
    host.startScreenThread = (parts) => {
      const thread = startEngine(host, 'screen');
      for (const part of parts) vm.runInContext(part, thread)();
    };
    ({ person } = host);
    readReports = () => app.lindoraServiceCalls?.('crashReporter') ?? [];
    try {
      appScript.runInContext(app);
      person.start();
    } catch (error) {
      report.add('An exception that ends the app', error.stack);
    }
  };
  start();

  /** Tries until it works, for 30 s at most. */
  const untilDone = async (name, act) => {
    const end = Date.now() + 30_000;
    for (;;) {
      try {
        return act();
      } catch (error) {
        if (Date.now() > end) throw new Error(`"${name}": ${error.message}`);
        await sleep(50);
      }
    }
  };
  const until = (name) =>
    untilDone(name, () => {
      if (!person.sees(name)) throw new Error("it didn't appear");
    });
  const onceThere = (act) => async (name, value) => {
    await until(name);
    // What has just come takes no touch yet: nobody would have read it.
    await sleep(550);
    for (let way = 0; way < 5 && person.reveal(name); way++) await sleep(100);
    await untilDone(name, () => person[act](name, value));
  };
  const requireOpening = (url) => {
    const { protocol, hostname } = new URL(url);
    if (!build.opens[os]({ protocol, hostname })) {
      throw new Error(`The phone opens ${url} in the browser: the build claims no links of this kind`);
    }
  };
  /** People read first what the phone asks. */
  const answer = async (isYes) => {
    await sleep(300);
    await untilDone(isYes ? 'Yes' : 'No', () => person.answer(isYes));
  };
  const tap = onceThere('tap');
  const swipe = onceThere('swipe');
  return {
    os,
    website,
    until,
    tap,
    type: onceThere('type'),
    /** Lists don't listen for a moment after they got new rows, but a finger tells them many times where they are. */
    swipe: async (name, distance) => {
      await swipe(name, distance);
      for (let told = 0; told < 5; told++) {
        await sleep(100);
        await untilDone(name, () => person.swipe(name, 0));
      }
    },
    drag: onceThere('drag'),
    agree: () => answer(true),
    refuse: () => answer(false),
    loseConnection: () => person.setOnline(false),
    regainConnection: () => person.setOnline(true),
    /** By Android's key; iPhones have none. */
    goBack: async () => {
      await sleep(400);
      if (os === 'android') person.pressBack();
      else await tap('Back');
    },
    /**
     * Android gives it one for another text size, an iPhone after it has closed the old one in the background. People come
     * back by themselves, or by a link.
     */
    returnToNewWindow: (link) => person.returnToNewWindow(link),
    /** The link in what the person has just shared. */
    untilShared: () =>
      untilDone('A link', () => {
        const link = person.readShared();
        if (!link) throw new Error('nobody shared one');
        return link;
      }),
    /** From another app, to which the person has gone. */
    openLink: (url) => {
      requireOpening(url);
      person.openLink(url);
    },
    /** By hand, after the phone has ended it. */
    startAgain: () => start(),
    startByLink: (url) => {
      requireOpening(url);
      start({ link: url });
    },
    startByNotification: (notification) => start({ notification }),
    openNotification: (notification) => person.notifications.open(notification),
    untilNotified: async (notification) => {
      person.notifications.arrive(notification);
      await untilDone(notification.title, () => {
        if (!person.notifications.isShown(notification.title)) throw new Error('the phone never showed it');
      });
    },
    untilForgotten: (cookie) =>
      untilDone(cookie, () => {
        if (person.hasCookie(cookie)) throw new Error('pages of the website still get this cookie');
      }),
    tree: () => person.tree(),
    /** Errors that the app has caught since it was started, such as what the native side has refused. */
    caught: () =>
      readReports().flatMap(({ operation, details: { error, label } }) =>
        operation === 'recordError'
          ? report.shorten(`${label ?? 'Error'}: ${error?.message ?? JSON.stringify(error)}`)
          : [],
      ),
    findings: () => {
      const missingFonts = [...fonts.asked].filter((name) => !fonts.loaded.has(name));
      for (const name of missingFonts) {
        report.add('A font that is never loaded', `${name}, in ${report.findText(`'${name}'`)}`);
      }
      return report.findings;
    },
  };
};
