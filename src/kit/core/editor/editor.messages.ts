import { defineMessage, defineMessages } from 'react-intl';

export const editorMessages = defineMessages({
  input: {
    id: 'core.texteditor.input',
    defaultMessage: 'Editor input box',
    description: 'Editor input box',
  },
  bold: {
    id: 'core.texteditor.toolbar.bold',
    defaultMessage: 'Bold button',
    description: 'Spoken name of the button for bold text',
  },
  italic: {
    id: 'core.texteditor.toolbar.italics',
    defaultMessage: 'Italics button',
    description: 'Spoken name of the button for italic text',
  },
  bulletList: {
    id: 'core.texteditor.toolbar.bulletlist',
    defaultMessage: 'Bullet lists button',
    description: 'Bullet list button',
  },
});

export const charCounterMessage = defineMessage<{ currLength: number; maxLength: number }>({
  id: 'core.TextEditorField.a11yCharCounter',
  defaultMessage: '{currLength} characters used out of {maxLength}',
  description: 'Spoken when an editor with a character limit is left',
});
