import type { ReactNode } from 'react';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ProfileRoute } from '@/navigation/routes/people';
import { useStackNavigation } from '@/navigation/useStackNavigation';

interface ProfileListRowProps {
  userId: string;
  name: string;
  location?: string | null;
  avatarSrc?: string | null;
  /** What can be done about the person. */
  action?: ReactNode;
  testId?: string;
}

/** Somebody in a list; leads to their profile. */
export function ProfileListRow({
  userId,
  name,
  location,
  avatarSrc,
  action,
  testId = 'ProfileListRow',
}: ProfileListRowProps) {
  const styles = useStyles();
  const navigation = useStackNavigation();
  return (
    <Box cx={styles.root} testId={testId}>
      <ButtonBase
        cx={styles.person}
        onClick={() => navigation.navigate(ProfileRoute.PublicProfile, { userId })}
      >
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
