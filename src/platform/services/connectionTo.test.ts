const LOCAL = 'http://localhost:4000';

test.each([
  ['the keys of the service', { BROWSER_SERVICES: 'onfido store' }, 'vendor'],
  ['its keys and a local backend', { BROWSER_SERVICES: 'store', LOCAL_BACKEND_URL: LOCAL }, 'vendor'],
  ['a local backend only', { BROWSER_SERVICES: 'onfido', LOCAL_BACKEND_URL: LOCAL }, 'played'],
  ['neither', { BROWSER_SERVICES: '' }, 'none'],
  ['a phone’s keys in a browser', { PHONE_SERVICES: 'store' }, 'none'],
])('a build with %s', (_name, Config, connection) => {
  jest.isolateModules(() => {
    jest.doMock('../bundle/buildConfig', () => ({ Config }));
    expect(require('./connectionTo').connectionTo('store')).toBe(connection);
  });
});
