import type { EmptyStateTileFragment } from '@/graphql/generated/feed-tiles';
import { ModularFeedEmptyStateIconType } from '@/graphql/generated/schema';
import { EmptyState, type EmptyStateProps } from '@/kit/core/EmptyState';
import { CommunityFilledIcon } from '@/kit/core/icons/CommunityFilledIcon';
import { CommunityOutlinedIcon } from '@/kit/core/icons/CommunityOutlinedIcon';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { Gyrant } from '@/kit/core/icons/Gyrant';
import { JobsOutlined } from '@/kit/core/icons/JobsOutlined';
import { LocalEventsOutlined } from '@/kit/core/icons/LocalEventsOutlined';
import { useTheme } from '@/kit/core/theme/useTheme';

interface EmptyStateBannerProps extends Omit<EmptyStateProps, 'title' | 'description' | 'icon'> {
  tile: EmptyStateTileFragment;
}

type Look = { icon: SvgIconComponent; name: string };

const unknown: Look = { icon: Gyrant, name: 'DefaultIcon' };

const looks: Record<ModularFeedEmptyStateIconType, Look> = {
  [ModularFeedEmptyStateIconType.Jobs]: { icon: JobsOutlined, name: 'JobsIcon' },
  [ModularFeedEmptyStateIconType.SoftBlockedCommunity]: {
    icon: CommunityOutlinedIcon,
    name: 'CommunityOutlinedIcon',
  },
  [ModularFeedEmptyStateIconType.SearchDisabledCommunity]: {
    icon: CommunityFilledIcon,
    name: 'CommunityFilledIcon',
  },
  [ModularFeedEmptyStateIconType.SearchDisabledLocalEvent]: {
    icon: LocalEventsOutlined,
    name: 'LocalEventsOutlinedIcon',
  },
};

/** Empty state of a feed, with the server's text. */
export function EmptyStateBanner({ tile, testId, cx, ...props }: EmptyStateBannerProps) {
  const { spacing } = useTheme();
  // Icons that this version doesn't know have no entry.
  const { icon: Icon, name } = (tile.iconType && looks[tile.iconType]) || unknown;
  return (
    <EmptyState
      {...props}
      title={tile.title}
      description={tile.description}
      icon={<Icon fontSize="large" testId={testId && `${testId}${name}`} />}
      cx={[{ margin: spacing(4) }, cx]}
      testId={testId}
    />
  );
}
