import { pullRows } from './pullRows.web';

jest.mock('@/platform/screen/pointer', () => ({ hasMouse: true }));

const onPress = jest.fn();
let chip: HTMLElement;

const send = (type: string, clientX: number) => {
  const event = new MouseEvent(type, { clientX, bubbles: true, cancelable: true });
  chip.dispatchEvent(Object.assign(event, { pointerType: 'mouse' }));
};

function createRow() {
  document.body.innerHTML = '<div style="overflow-x: auto"><button>Lamps</button></div>';
  const row = document.body.firstElementChild as HTMLElement;
  Object.defineProperty(row, 'scrollWidth', { value: 900 });
  chip = row.firstElementChild as HTMLElement;
  chip.addEventListener('click', onPress);
  return row;
}

/** Presses a chip, moves the mouse to the left by so many pixels and lets go. */
function pull(way: number) {
  send('pointerdown', 300);
  send('pointermove', 300 - way);
  send('pointerup', 300 - way);
  send('click', 300 - way);
}

test('a mouse pulls a row sideways, and presses what it hardly moved on', async () => {
  const stop = pullRows();
  const row = createRow();
  pull(120);
  expect(row.scrollLeft).toBe(120);
  expect(onPress).not.toHaveBeenCalled();
  await new Promise((resolve) => setTimeout(resolve));
  pull(2);
  expect(row.scrollLeft).toBe(120);
  expect(onPress).toHaveBeenCalledTimes(1);
  stop();
});
