import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';

/** Collects what goes wrong on the phone, and names where in the app's sources. */
export const createReport = (scriptFile, script) => {
  const findings = new Map();
  let map;

  const findSource = (line, column) => {
    map ??= new SourceMap(JSON.parse(readFileSync(`${scriptFile}.map`, 'utf8')));
    const { originalSource, originalLine } = map.findEntry(line - 1, column - 1);
    const [path] = /(src|node_modules)\/.*/.exec(originalSource) ?? [];
    return path && `${path}:${originalLine + 1}`;
  };

  const findText = (text) => {
    const lines = script.slice(0, script.indexOf(text)).split('\n');
    return findSource(lines.length, lines.at(-1).length + 1);
  };

  const findFunction = (called) => {
    const text = [`${called.name} = ${called}`, String(called)].find((form) => script.includes(form));
    return text && findText(text);
  };

  /** The first line, and then the places in the app's own code. */
  const shorten = (text) => {
    const [message, ...calls] = text.split('\n');
    const places = calls.flatMap((call) => {
      const [, line, column] = /app\.js:(\d+):(\d+)/.exec(call) ?? [];
      return (line && findSource(Number(line), Number(column))) ?? [];
    });
    const own = places.filter((place) => !place.includes('node_modules'));
    return [message, ...(own.length ? own : places).slice(0, 4)].join('\n      ');
  };

  return {
    findText,
    shorten,
    /** `called` is a function whose place tells more than the text does. */
    add: (kind, text, called) => {
      const place = called && findFunction(called);
      if (place?.includes('node_modules')) return;
      const texts = findings.get(kind) ?? new Set();
      findings.set(kind, texts.add(place ? `${text}\n      ${place}` : shorten(text)));
    },
    findings,
  };
};
