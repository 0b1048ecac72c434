import { useRecyclingState } from '@shopify/flash-list';
import type { ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { ChevronDownOutlined } from '@/kit/core/icons/ChevronDownOutlined';
import { CopyToClipboard } from '@/kit/core/icons/CopyToClipboard';
import { Delete } from '@/kit/core/icons/Delete';
import { ListItem } from '@/kit/core/list/ListItem';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { clipboard } from '@/platform/other-apps/clipboard';
import { confirm } from './confirm';
import { Paste } from './icons';

interface DevSettingsListItemProps {
  label: string;
  /** What is copied. */
  value?: string;
  onCopy?: (value: string) => void;
  /** Gets the text of the clipboard. */
  onPaste?: (text: string) => void;
  onDelete?: () => void;
  cx?: Cx;
  testId?: string;
  children?: ReactNode;
}

const ignore = () => undefined;

/** A row that opens and shows what it stands for. */
export function DevSettingsListItem({
  label,
  value,
  onCopy,
  onPaste,
  onDelete,
  cx,
  testId,
  children,
}: DevSettingsListItemProps) {
  const styles = useStyles();
  const [isExpanded, setIsExpanded] = useRecyclingState(false, [label]);

  const copy = () => {
    if (value) clipboard.setText(value).then(() => onCopy?.(value), ignore);
  };

  return (
    <Box cx={cx} testId={testId}>
      <ListItem aria-expanded={isExpanded} onClick={() => setIsExpanded(!isExpanded)} cx={styles.row}>
        <Text noWrap cx={styles.label}>
          {label}
        </Text>
        <ChevronDownOutlined />
      </ListItem>
      {isExpanded && (
        <Box cx={styles.panel}>
          <Box cx={styles.actions}>
            <IconButton aria-label="Copy" onClick={copy}>
              <CopyToClipboard />
            </IconButton>
            {onPaste && (
              <IconButton
                aria-label="Paste"
                onClick={() =>
                  confirm('Paste item?', label, () => clipboard.getText().then(onPaste).catch(ignore))
                }
              >
                <Paste />
              </IconButton>
            )}
            {onDelete && (
              <IconButton aria-label="Delete" onClick={() => confirm('Delete item?', label, onDelete)}>
                <Delete />
              </IconButton>
            )}
          </Box>
          <Text selectable variant="tertiaryBody2" gutterBottom>
            {label}
          </Text>
          {children}
        </Box>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  row: { paddingHorizontal: 0 },
  label: { flex: 1, marginRight: spacing(1) },
  panel: {
    padding: spacing(2),
    marginBottom: spacing(1),
    borderRadius: shape.borderRadius,
    backgroundColor: palette.grey[100],
  },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: spacing(2) },
}));
