import { type Moment, play } from './puck';

const board = { width: 300, height: 600 };
const FRAME = 0.01;

const moment = (x: number, y: number, vx: number, vy: number): Moment => ({
  position: { x, y },
  velocity: { x: vx, y: vy },
  computer: 0,
  player: 0,
});

test.each([
  { name: 'the middle of a paddle sends it straight back', x: 0, vx: 0 },
  { name: 'the end of a paddle pushes it aside', x: 48, vx: 250 },
])('$name, a little faster', ({ x, vx }) => {
  const { velocity, position } = play(moment(x, 262, 0, 500), FRAME, board, true);
  expect(velocity).toEqual({ x: vx, y: -510 });
  expect(position.y).toBe(256);
});

test('it bounces off the sides, and whoever lets it pass loses a point', () => {
  expect(play(moment(125, 0, 500, 10), FRAME, board, true)).toMatchObject({
    position: { x: 122 },
    velocity: { x: -500 },
  });
  expect(play(moment(100, 275, 0, 500), FRAME, board, true).scorer).toBe('computer');
  expect(play(moment(100, -275, 0, -500), FRAME, board, true).scorer).toBe('player');
});

test('paddles follow it on their own half, the player only while no finger leads', () => {
  const below = moment(100, 50, 0, 100);
  expect(play(below, FRAME, board, false)).toMatchObject({ computer: 0, player: 3.5 });
  expect(play(below, FRAME, board, true).player).toBe(0);
  expect(play(moment(2, -50, 0, 100), FRAME, board, true)).toMatchObject({ computer: 2, player: 0 });
});
