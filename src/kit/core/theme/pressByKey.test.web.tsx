import { act, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { IntlProvider } from 'react-intl';
import { Box } from '../Box';
import { Radio } from '../form/Choice';
import { RadioGroup } from '../form/RadioGroup';
import { Slider } from '../slider/Slider';
import { pressByKey } from './pressByKey.web';

const places = ['Near', 'Far', 'Anywhere'];

function Choices({ onPick }: { onPick: () => void }) {
  const [place, setPlace] = useState('Near');
  const [miles, setMiles] = useState<number | [number, number]>(40);
  return (
    <IntlProvider locale="en">
      <RadioGroup aria-label="Place" value={place} onChange={(_, value) => setPlace(value)}>
        {places.map((value) => (
          <Radio key={value} value={value} disabled={value === 'Far'} aria-label={value} />
        ))}
      </RadioGroup>
      <Box role="radiogroup" aria-label="Colour">
        <Radio value="red" aria-label="Red" onChange={onPick} />
        <Radio value="blue" aria-label="Blue" onChange={onPick} />
      </Box>
      <Slider aria-label="Miles" value={miles} step={5} onChange={(_, value) => setMiles(value)} />
    </IntlProvider>
  );
}

const find = (name: string) => document.querySelector<HTMLElement>(`[aria-label="${name}"]`);
const focus = (name: string) => act(async () => find(name)?.focus());
const press = (key: string, modifiers?: KeyboardEventInit) =>
  act(async () => {
    const event = new KeyboardEvent('keydown', { key, bubbles: true, cancelable: true, ...modifiers });
    document.activeElement?.dispatchEvent(event);
  });

it('leads through radios by the arrow keys, and moves sliders by all of theirs', async () => {
  const onPick = jest.fn();
  const forget = pressByKey();
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  await act(async () => root.render(<Choices onPick={onPick} />));

  await focus('Near');
  await press('ArrowLeft', { altKey: true });
  expect(document.activeElement).toBe(find('Near'));
  await press('ArrowDown');
  expect(document.activeElement).toBe(find('Anywhere'));
  expect(find('Anywhere')?.getAttribute('aria-checked')).toBe('true');
  await press('ArrowRight');
  expect(find('Near')?.getAttribute('aria-checked')).toBe('true');

  // A list that may close with the choice waits for the space bar.
  await focus('Red');
  await press('ArrowUp');
  expect(document.activeElement).toBe(find('Blue'));
  expect(onPick).not.toHaveBeenCalled();
  await press(' ');
  expect(onPick).toHaveBeenCalledTimes(1);

  await focus('Miles');
  const values = [];
  for (const key of ['ArrowUp', 'PageUp', 'End', 'PageDown', 'Home']) {
    await press(key);
    values.push(find('Miles')?.getAttribute('aria-valuenow'));
  }
  expect(values).toEqual(['45', '55', '100', '90', '0']);
  await act(async () => root.unmount());
  forget();
});
