/** Milliseconds after which to go on unpainted: an app in the background draws nothing. */
const LONGEST_WAIT = 100;

/** Runs a function as soon as what was just drawn is on the screen. Answers how to call it off. */
export function afterPaint(run: () => void) {
  let timer = setTimeout(() => {
    cancelAnimationFrame(frame);
    run();
  }, LONGEST_WAIT);
  const frame = requestAnimationFrame(() => {
    clearTimeout(timer);
    timer = setTimeout(run, 0);
  });
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
}
