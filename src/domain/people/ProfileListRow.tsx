import type { ReactNode } from 'react';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface ProfileListRowProps {
  name: string;
  location?: string | null;
  avatarSrc?: string | null;
  onClick: () => void;
  /** Action beside the person, other than what a press on them does. */
  action?: ReactNode;
  testId?: string;
}

/** A person in a list. */
export function ProfileListRow({
  name,
  location,
  avatarSrc,
  onClick,
  action,
  testId = 'ProfileListRow',
}: ProfileListRowProps) {
  const styles = useStyles();
  return (
    <Box cx={styles.root} testId={testId}>
      <ButtonBase cx={styles.person} onClick={onClick}>
        <Avatar src={avatarSrc} testId={`${testId}.avatar`} />
        <Box cx={styles.texts}>
          <Text noWrap>{name}</Text>
          {location && (
            <Text variant="tertiaryBody2" color="secondary" noWrap>
              {location}
            </Text>
          )}
        </Box>
      </ButtonBase>
      {action}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  person: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    paddingVertical: spacing(2),
  },
  texts: { flex: 1, minWidth: 0 },
}));
