import type { EditorThemeClasses } from 'lexical';
import { typography } from '../theme/typography';

const classes = { bold: 'ld-editor-bold', italic: 'ld-editor-italic' };

/** The editor marks formatted text by class names alone. */
export const useEditorTheme = (): EditorThemeClasses => ({ text: classes });

export const editorStyles = `
.ld-editor :is(p, ul, ol) { margin: 0 }
.${classes.bold} { font-weight: ${typography.fontWeightBold} }
.${classes.italic} { font-style: italic }
`;
