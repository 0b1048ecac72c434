import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { contentMessages } from '@/kit/core/content/content.messages';
import { Text } from '@/kit/core/Text';
import { useTheme } from '@/kit/core/theme/useTheme';
import { LDExpandingTextSection } from '@/kit/native/LDExpandingTextSection';
import { businessMessages } from './business.messages';

const DESCRIPTION_TRUNCATE_AFTER = 7;

interface AboutSectionProps {
  bio: string;
  onExpand?: () => void;
  onCollapse?: () => void;
}

/** The first lines of what a business tells about itself, and the rest when asked for. */
export function PublicAutosDealerAboutSection({ bio, onExpand, onCollapse }: AboutSectionProps) {
  const { formatMessage } = useIntl();
  const { spacing } = useTheme();
  return (
    <Box cx={{ gap: spacing(1), paddingHorizontal: spacing(2) }}>
      <Text component="h2" variant="h4">
        {formatMessage(businessMessages.about)}
      </Text>
      <LDExpandingTextSection
        text={bio}
        truncateThreshold={DESCRIPTION_TRUNCATE_AFTER}
        textType="secondaryBody2"
        expandButtonTitle={formatMessage(contentMessages.more)}
        collapseButtonTitle={formatMessage(contentMessages.less)}
        onTextExpand={onExpand}
        onTextCollapse={onCollapse}
      />
    </Box>
  );
}
