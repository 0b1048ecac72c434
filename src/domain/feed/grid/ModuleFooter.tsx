import { useIntl } from 'react-intl';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { gridMessages as messages } from './grid.messages';
import { MODULE_FOOTER_HEIGHT } from './sizes';

interface ModuleFooterProps {
  onClick: () => void;
  cx?: Cx;
  testId?: string;
}

/** The way from a module's few tiles to all of them. */
export function ModuleFooter({ onClick, cx, testId }: ModuleFooterProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <ButtonBase onClick={onClick} hitSlop={10} cx={[styles.root, cx]} testId={testId}>
      <Text variant="secondaryBody1">{formatMessage(messages.seeMore)}</Text>
      <ChevronRightOutlined cx={styles.chevron} testId={testId && `${testId}-Chevron`} />
    </ButtonBase>
  );
}

const useStyles = makeStyles(() => ({
  root: {
    height: MODULE_FOOTER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  chevron: { width: 16, height: 16 },
}));
