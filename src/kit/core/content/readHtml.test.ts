import { readHtml } from './readHtml';

const read = (html: string) =>
  readHtml(html).map(({ kind, marker, runs }) => ({
    kind,
    marker,
    text: runs.map(({ text }) => text).join(''),
  }));

it.each([
  ['paragraphs', '<p>One\n  two</p><p>Three</p>', ['One two', 'Three']],
  ['text without elements', 'Fish &amp; chips &#8211; &euro;5', ['Fish & chips – €5']],
  ['line breaks', 'One<br>two<br/> three', ['One\ntwo\nthree']],
  ['what was never closed', '<p>One<p><b>Two', ['One', 'Two']],
  ['nothing', ' <p> </p>', []],
  ['cells side by side', '<table><tr><td>Price</td><td>$5</td></tr></table>', ['Price $5']],
])('reads %s', (_what, html, texts) => {
  expect(read(html).map(({ text }) => text)).toEqual(texts);
});

it('marks items and headings', () => {
  expect(
    read('<h2>Terms</h2><ol><li>One</li><li>Two<ul><li>Inner</li></ul></li><li>Three</li></ol>'),
  ).toEqual([
    { kind: 'heading', marker: undefined, text: 'Terms' },
    { kind: 'item', marker: '1.', text: 'One' },
    { kind: 'item', marker: '2.', text: 'Two' },
    { kind: 'item', marker: '•', text: 'Inner' },
    { kind: 'item', marker: '3.', text: 'Three' },
  ]);
});

it('leaves out all that is no text, with what it holds', () => {
  const html = `<style>p { color: red }</style><script>alert(1)</script><p onclick="alert(2)">Seen
    <img src="https://tracker.test/1.gif"><iframe src="https://evil.test">Inside</iframe></p>
    <form><input value="x"><button>Log in</button></form><svg><text>Art</text></svg>`;
  expect(read(html).map(({ text }) => text.trim())).toEqual(['Seen']);
});

it.each([
  ['https://lindora.test/help', true],
  ['mailto:help@lindora.test', true],
  ['tel:+15551234567', true],
  ['javascript:alert(1)', false],
  [' javascript:alert(1)', false],
  ['data:text/html,<script>', false],
  ['lindora://account/delete', false],
  ['/relative', false],
])('makes a link of %s: %s', (href, isLink) => {
  const [block] = readHtml(`<a href="${href}">Press</a>`);
  expect(block?.runs).toEqual([expect.objectContaining({ text: 'Press' })]);
  expect(block?.runs[0].address).toBe(isLink ? href : undefined);
});
