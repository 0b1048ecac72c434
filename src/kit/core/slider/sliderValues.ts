export type Values = [number] | [low: number, high: number];

export interface Mark {
  value: number | string;
  label?: string;
}

export type Marks = true | Mark[];

export interface Scale {
  min: number;
  max: number;
  step?: number;
}

export const toValues = (value: number | [number, number] = 0): Values =>
  Array.isArray(value) ? value : [value || 0];

/** The nearest value that the scale offers. */
export function snap(value: number, { min, max, step }: Scale) {
  const stepped = step ? min + Math.round((value - min) / step) * step : value;
  return Math.min(max, Math.max(min, stepped));
}

/** Moves one thumb; it stops at the other one. */
export function moveThumb(values: Values, thumb: number, value: number, scale: Scale): Values {
  const next = snap(value, scale);
  if (values.length === 1) return [next];
  const [low, high] = values;
  return thumb === 0 ? [Math.min(next, high), high] : [low, Math.max(next, low)];
}

/** The thumb that a touch takes: the nearer one, and of two at one place the one that can follow it. */
export function nearestThumb([low, high]: Values, value: number) {
  if (high === undefined) return 0;
  const toLow = Math.abs(value - low);
  const toHigh = Math.abs(value - high);
  return toHigh < toLow || (toHigh === toLow && value >= high) ? 1 : 0;
}

/** How far the arrow keys and screen readers move a thumb at once. */
export const stepOf = ({ min, max, step = (max - min) / 10 }: Scale) => step;

/** Where a key moves a thumb, if it does. */
export function valueByKey(key: string, value: number, scale: Scale): number | undefined {
  const { min, max } = scale;
  const step = stepOf(scale);
  const leap = Math.max(step, (max - min) / 10);
  const values: Partial<Record<string, number>> = {
    ArrowRight: value + step,
    ArrowUp: value + step,
    ArrowLeft: value - step,
    ArrowDown: value - step,
    PageUp: value + leap,
    PageDown: value - leap,
    Home: min,
    End: max,
  };
  return values[key];
}

export const tickCount = (marks: Marks | undefined, { min, max }: Scale) => {
  if (!marks) return 0;
  return marks === true || marks.length === 0 ? Math.max(0, Math.ceil(max - min)) + 1 : marks.length;
};

type LabelFormat = string | ((value: number | string, position: number) => string);

/** Label of a value. With a list of marks the slider's values are positions in it. */
export function labelOf(value: number, marks?: Marks, format?: LabelFormat) {
  const mark = Array.isArray(marks) ? marks[value] : undefined;
  if (typeof format === 'function') return format(mark?.value ?? value, value);
  return format || mark?.label || String(mark?.value ?? value);
}
