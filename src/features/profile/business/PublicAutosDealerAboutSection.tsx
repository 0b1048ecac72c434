import { useIntl } from 'react-intl';
import { ContentBlock } from '@/kit/core/content/ContentBlock';
import { Text } from '@/kit/core/Text';
import { useTheme } from '@/kit/core/theme/useTheme';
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
  const { spacing, typography } = useTheme();
  return (
    <ContentBlock
      title={formatMessage(businessMessages.about)}
      headingComponent="h2"
      variant="h4"
      collapsible
      maxHeight={DESCRIPTION_TRUNCATE_AFTER * typography.secondaryBody2.lineHeight}
      onSeeMoreClicked={onExpand}
      onSeeLessClicked={onCollapse}
      cx={{ paddingHorizontal: spacing(2) }}
    >
      <Text variant="secondaryBody2" selectable>
        {bio}
      </Text>
    </ContentBlock>
  );
}
