/** The phone's keyboard, which comes and goes with the field that somebody writes in. */
import { emit, later } from './engine.mjs';
import { commands, fire, watchAll } from './fabric.mjs';

const { os, screen } = globalThis.host;
const { width, height, insets } = screen;

const top = height - 320;

/** The one family of the field's copies. */
let focused;
let isShown = false;

/** Once it has gone, Android measures without the system's bars. */
const bottom = os === 'android' ? height - insets.top - insets.bottom : height;

const turn = (isComing) => {
  if (isShown === isComing) return;
  isShown = isComing;
  const change = isComing ? 'Show' : 'Hide';
  const endCoordinates = { screenX: 0, screenY: isComing ? top : bottom, width, height: height - top };
  const event = { duration: 0, easing: 'keyboard', endCoordinates };
  if (os === 'ios') emit(`keyboardWill${change}`, event);
  emit(`keyboardDid${change}`, event);
};

/** It stays for the next field. */
const follow = () => later(() => turn(!!focused), 30);

export const leaveField = (field) => {
  if (focused !== field.family) return;
  focused = undefined;
  fire(field, 'topBlur');
  follow();
};

export const enterField = (field) => {
  if (focused !== field.family) {
    if (focused) leaveField(focused.view);
    focused = field.family;
    fire(field, 'topFocus');
  }
  follow();
};

Object.assign(commands, { focus: enterField, blur: leaveField });

/** It goes with a field that is taken away. */
watchAll((views) => {
  if (!focused || views.some(({ family }) => family === focused)) return;
  focused = undefined;
  follow();
});

/** By Android's key: the field keeps the cursor. */
export const putKeyboardAway = () => turn(false);

export const isUnderKeyboard = ([, y]) => isShown && y >= top;
