import { useIntl } from 'react-intl';
import { ButtonBase } from '../ButtonBase';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import { contentMessages } from './content.messages';

interface CollapsibleButtonProps {
  /** True while the whole content is shown. */
  expanded: boolean;
  onClick: () => void;
  testId?: string;
}

/** Shows all of what is cut above it, and cuts it again. */
export function CollapsibleButton({ expanded, onClick, testId }: CollapsibleButtonProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <ButtonBase aria-expanded={expanded} cx={styles.root} onClick={onClick} testId={testId}>
      <Text variant="secondaryBody1" color="link">
        {formatMessage(expanded ? contentMessages.less : contentMessages.more)}
      </Text>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ touchTarget }) => ({
  root: { minHeight: touchTarget, justifyContent: 'center', alignSelf: 'flex-start' },
}));
