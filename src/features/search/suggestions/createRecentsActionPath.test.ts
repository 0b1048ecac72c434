import { createRecentsActionPath } from './createRecentsActionPath';

test.each([
  [
    '/search-feed-screen?q=lamp&source=x&s=1&SOURCE=y',
    '/search-feed-screen?q=lamp&QUERY_SOURCE=recent_search',
  ],
  ['search?q=a%20%26%20b&QUERY_SOURCE=action_path', '/search?q=a%20%26%20b&QUERY_SOURCE=recent_search'],
  ['https://lindora.test/search?Source=x', '/search?Source=x&QUERY_SOURCE=recent_search'],
])('%s is opened again as %s', (actionPath, expected) => {
  expect(createRecentsActionPath(actionPath)).toBe(expected);
});
