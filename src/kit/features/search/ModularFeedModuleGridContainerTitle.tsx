import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { useIsMobile } from '@/kit/core/hooks/useMediaQuery';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { Text, type TextProps } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { feedModuleMessages as messages } from './feedModule.messages';
import { getSearchQuery } from './getSearchQuery';

export interface ModularFeedModuleGridContainerTitleProps {
  title: string;
  subTitle?: string;
  /** "interspersed" for a module on a card of its own. */
  variant?: string;
  /** The whole search, of which the module shows a few tiles. */
  actionPath?: string;
  onSeeMoreClick?: (actionPath: string) => void;
  headingComponent?: TextProps['component'];
}

export function ModularFeedModuleGridContainerTitle({
  title,
  subTitle,
  variant,
  actionPath,
  onSeeMoreClick,
  headingComponent = 'h2',
}: ModularFeedModuleGridContainerTitleProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const isMobile = useIsMobile();

  const heading = (
    <Text component={headingComponent} variant={isMobile ? 'h4' : 'h3'} cx={styles.title}>
      {title}
    </Text>
  );
  const below = subTitle ? <Text>{subTitle}</Text> : null;
  const look = [styles.root, variant === 'interspersed' && styles.inset];
  if (!actionPath) {
    return (
      <Box cx={look}>
        {heading}
        {below}
      </Box>
    );
  }

  const open = () => onSeeMoreClick?.(actionPath);
  const seeMore = formatMessage(messages.seeMoreLabel, { query: getSearchQuery(actionPath) });
  if (isMobile) {
    return (
      <ButtonBase
        role="link"
        aria-label={[title, subTitle, seeMore].filter(Boolean).join(' ')}
        onClick={open}
        cx={look}
      >
        <Box cx={styles.row}>
          {heading}
          <ChevronRightOutlined />
        </Box>
        {below}
      </ButtonBase>
    );
  }
  return (
    <Box cx={[styles.row, look]}>
      <ButtonBase role="link" onClick={open} cx={styles.title}>
        {heading}
        {below}
      </ButtonBase>
      <ButtonBase role="link" aria-label={seeMore} onClick={open} hitSlop={12}>
        <Text variant="secondaryBody1" color="link">
          {formatMessage(messages.seeMore)}
        </Text>
      </ButtonBase>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { alignSelf: 'stretch' },
  inset: { paddingHorizontal: spacing(2) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing(2) },
  title: { flexShrink: 1 },
}));
