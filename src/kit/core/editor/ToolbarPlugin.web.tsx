import { useState } from 'react';
import { useIntl } from 'react-intl';
import { IconButton, type IconButtonProps } from '../IconButton';
import { Bold } from '../icons/Bold';
import { Italic } from '../icons/Italic';
import { List } from '../icons/List';
import { makeStyles } from '../theme/makeStyles';
import { useTheme } from '../theme/useTheme';
import { editorMessages as messages } from './editor.messages';
import { useToolbarPlugin } from './useToolbarPlugin.web';

export function ToolbarPlugin({ testId }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const { palette, spacing } = useTheme();
  const { isBold, isItalic, blockType, onBoldClick, onItalicClick, onBulletListClick } = useToolbarPlugin();
  const idOf = (part: string) => testId && `${testId}${part}`;
  return (
    <div
      data-testid={testId}
      // Toolbar buttons pressed with a mouse must leave the caret in the text.
      onMouseDown={(event) => event.preventDefault()}
      style={{
        position: 'sticky',
        top: 0,
        zIndex: 1,
        display: 'flex',
        gap: spacing(0.5),
        backgroundColor: palette.common.quartz,
        borderBottom: `1px solid ${palette.common.limestone}`,
        borderTopLeftRadius: spacing(0.5),
        borderTopRightRadius: spacing(0.5),
      }}
    >
      <ToolbarButton
        aria-label={formatMessage(messages.bold)}
        isActive={isBold}
        onClick={onBoldClick}
        testId={idOf('BoldButton')}
      >
        <Bold />
      </ToolbarButton>
      <ToolbarButton
        aria-label={formatMessage(messages.italic)}
        isActive={isItalic}
        onClick={onItalicClick}
        testId={idOf('ItalicsButton')}
      >
        <Italic />
      </ToolbarButton>
      <ToolbarButton
        aria-label={formatMessage(messages.bulletList)}
        isActive={blockType === 'ul'}
        onClick={onBulletListClick}
        testId={idOf('BulletListButton')}
      >
        <List />
      </ToolbarButton>
    </div>
  );
}

function ToolbarButton({ isActive, ...props }: IconButtonProps & { isActive: boolean }) {
  const styles = useStyles();
  const [isHovered, setIsHovered] = useState(false);
  return (
    <IconButton
      {...props}
      aria-pressed={isActive}
      onHoverIn={() => setIsHovered(true)}
      onHoverOut={() => setIsHovered(false)}
      cx={[styles.button, isHovered && styles.hovered, isActive && styles.active]}
    />
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  button: { width: 'auto', height: 'auto', padding: spacing(1), borderRadius: spacing(0.5) },
  hovered: { backgroundColor: palette.common.limestoneHover },
  active: { backgroundColor: palette.common.limestonePressed },
}));
