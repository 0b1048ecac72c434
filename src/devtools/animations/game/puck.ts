export interface Point {
  x: number;
  y: number;
}

/** What the puck needs to know of the board; all in points from its centre. */
export interface Board {
  width: number;
  height: number;
}

/** One moment of the game. Speeds are in points per second. */
export interface Moment {
  position: Point;
  velocity: Point;
  /** The middles of the paddles. */
  computer: number;
  player: number;
}

export const PUCK_SIZE = 48;
export const PADDLE_WIDTH = 96;
export const PADDLE_INSET = 16;
const PUCK_SPEED = 500;
const COMPUTER_SPEED = 350;
/** Kept between the puck and what it has bounced off, or it would hit it again. */
const GAP = 4;
const SPEED_UP = 1.02;

const RADIUS = PUCK_SIZE / 2;
const REACH = PADDLE_WIDTH / 2;

export function clamp(value: number, lowest: number, highest: number): number {
  'worklet';
  return Math.max(lowest, Math.min(value, highest));
}

/** Keeps a paddle on the board. */
export function placePaddle(x: number, { width }: Board): number {
  'worklet';
  return clamp(x, REACH - width / 2, width / 2 - REACH);
}

function hits(puck: Point, paddle: number, line: number): boolean {
  'worklet';
  return Math.hypot(puck.x - clamp(puck.x, paddle - REACH, paddle + REACH), puck.y - line) <= RADIUS;
}

function follow(paddle: number, target: number, seconds: number, board: Board): number {
  'worklet';
  const farthest = COMPUTER_SPEED * seconds;
  return placePaddle(paddle + clamp(target - paddle, -farthest, farthest), board);
}

/** The puck's speed at a serve: up or down, with up to 45 degrees to either side. */
export function serve(): Point {
  const angle = (Math.PI / 4) * (1 + 2 * Math.random());
  const direction = Math.random() > 0.5 ? 1 : -1;
  return { x: PUCK_SPEED * Math.cos(angle), y: direction * PUCK_SPEED * Math.sin(angle) };
}

/** The game `seconds` later, and who has scored meanwhile. A player who doesn't play is played. */
export function play(
  { position, velocity, computer, player }: Moment,
  seconds: number,
  board: Board,
  isPlaying: boolean,
): Moment & { scorer?: 'player' | 'computer' } {
  'worklet';
  const side = board.width / 2 - RADIUS;
  const end = board.height / 2 - RADIUS;
  const line = board.height / 2 - PADDLE_INSET;
  let { x: vx, y: vy } = velocity;
  let x = position.x + vx * seconds;
  let y = position.y + vy * seconds;

  if (Math.abs(x) > side) {
    vx = -vx;
    x = clamp(x, GAP - side, side - GAP);
  }
  if (hits({ x, y }, computer, -line)) {
    y = Math.max(y, -line + RADIUS + GAP);
    vx += ((PUCK_SPEED / 2) * (x - computer)) / REACH;
    vy *= -SPEED_UP;
  }
  if (hits({ x, y }, player, line)) {
    y = Math.min(y, line - RADIUS - GAP);
    vx += ((PUCK_SPEED / 2) * (x - player)) / REACH;
    vy *= -SPEED_UP;
  }
  if (Math.abs(y) > end) {
    const centre = { x: 0, y: 0 };
    return { position: centre, velocity: centre, computer, player, scorer: y < 0 ? 'player' : 'computer' };
  }
  return {
    position: { x, y },
    velocity: { x: vx, y: vy },
    computer: y < 0 ? follow(computer, x, seconds, board) : computer,
    player: y > 0 && !isPlaying ? follow(player, x, seconds, board) : player,
  };
}
