import { back } from './back';
import { pressBack } from './back.web';

test('the handler added last is asked first, and may leave the press to the others', () => {
  const asked: string[] = [];
  const handler = (name: string, answer: boolean) => () => {
    asked.push(name);
    return answer;
  };
  const removeScreen = back.addHandler(handler('screen', true));
  const removeSheet = back.addHandler(handler('sheet', true));
  const removeHint = back.addHandler(handler('hint', false));

  expect(pressBack()).toBe(true);
  expect(asked).toEqual(['hint', 'sheet']);

  removeSheet();
  pressBack();
  expect(asked).toEqual(['hint', 'sheet', 'hint', 'screen']);

  removeScreen();
  expect(pressBack()).toBe(false);
  removeHint();
});

test('removing one of two equal handlers keeps the other', () => {
  const handler = jest.fn(() => false);
  const removeFirst = back.addHandler(handler);
  const removeSecond = back.addHandler(handler);
  removeFirst();
  removeFirst();
  pressBack();
  expect(handler).toHaveBeenCalledTimes(1);
  removeSecond();
});
