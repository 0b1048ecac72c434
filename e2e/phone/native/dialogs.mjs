/** The system's own dialogs and menus, which lie over the app. */
import { answers } from './answers.mjs';

/** Each has texts, and buttons with what they do. */
export const dialogs = [];

export const show = (texts, buttons) => {
  const dialog = { texts: texts.filter(Boolean) };
  dialog.buttons = buttons.map(([name, press]) => [
    name,
    () => {
      dialogs.splice(dialogs.indexOf(dialog), 1);
      press();
    },
  ]);
  dialogs.push(dialog);
};

const actions = { buttonClicked: 'clicked', dismissed: 'dismissed' };
const keys = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };

export const dialogModules = {
  DialogManagerAndroid: answers({
    getConstants: () => ({ ...actions, ...keys }),
    showAlert: ({ title, message, ...names }, _fail, act) => {
      const given = Object.keys(keys).filter((key) => names[key]);
      show(
        [title, message],
        given.map((key) => [names[key], () => act(actions.buttonClicked, keys[key])]),
      );
    },
  }),
  AlertManager: answers({
    alertWithArgs: ({ title, message, buttons }, tell) =>
      show(
        [title, message],
        buttons.flatMap((button) =>
          Object.entries(button).map(([id, name]) => [name, () => tell(Number(id))]),
        ),
      ),
  }),
  ActionSheetManager: answers({
    showActionSheetWithOptions: ({ title, message, options }, tell) =>
      show(
        [title, message],
        options.map((name, index) => [name, () => tell(index)]),
      ),
  }),
};
