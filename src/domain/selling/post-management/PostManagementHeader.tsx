import type { PropsWithChildren, ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { postManagementMessages as messages } from './postManagement.messages';

interface PostManagementHeaderProps extends PropsWithChildren {
  headerRightAction?: ReactNode;
  testId?: string;
}

/** Header over a list of one's own posts, which leaves with it. */
export function PostManagementHeader({ headerRightAction, testId, children }: PostManagementHeaderProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <ScrollAwayContainer cx={styles.root}>
      <ScrollAwayElement>
        <ScreenHeader
          gutter
          title={formatMessage(messages.title)}
          rightAction={headerRightAction}
          cx={styles.header}
          testId={testId}
        />
      </ScrollAwayElement>
      {children}
    </ScrollAwayContainer>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { backgroundColor: palette.background.default, paddingBottom: spacing(1) },
  header: { paddingBottom: spacing(1) },
}));
