import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Divider } from '@/kit/core/Divider';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { deleteMessage, savesMessages as messages, selectMessage } from './saves.messages';

interface SavesRowProps {
  title: string;
  /** What screen readers say for the title. */
  label?: string;
  caption?: string;
  picture: ReactNode;
  onSelect: () => void;
  onDelete?: () => void;
}

export const PICTURE_WIDTH = 64;

/** A saved item, or a list of them. */
export function SavesRow({ title, label = title, caption, picture, onSelect, onDelete }: SavesRowProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <>
      <Box>
        <ButtonBase aria-label={formatMessage(selectMessage, { label })} onClick={onSelect} cx={styles.row}>
          <Box cx={styles.picture}>{picture}</Box>
          <Box cx={[styles.texts, onDelete && styles.withDelete]}>
            <Text noWrap>{title}</Text>
            {caption && (
              <Text variant="secondaryBody2" color="secondary">
                {caption}
              </Text>
            )}
          </Box>
          <ChevronRightOutlined color="secondary" />
        </ButtonBase>
        {onDelete && (
          // The delete button stands beside the row's own button, as none may lie in another.
          <Button
            variant="flat"
            size="small"
            aria-label={formatMessage(deleteMessage, { label })}
            onClick={onDelete}
            cx={styles.delete}
          >
            {formatMessage(messages.delete)}
          </Button>
        )}
      </Box>
      <Divider />
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: {
    minHeight: 96,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    paddingVertical: spacing(1),
    outlineOffset: -2,
  },
  picture: { width: PICTURE_WIDTH, height: PICTURE_WIDTH, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, minWidth: 0, alignSelf: 'stretch', justifyContent: 'center' },
  /** Leaves room for the delete button. */
  withDelete: { paddingBottom: spacing(4) },
  delete: {
    position: 'absolute',
    left: PICTURE_WIDTH + spacing(2),
    bottom: spacing(1),
    paddingHorizontal: 0,
  },
}));
