import { ChevronRightOutlinedRight } from '@/kit/core/icons/ChevronRightOutlinedRight';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { ListItem, ListItemContent } from '@/kit/core/list/ListItem';
import { Text } from '@/kit/core/Text';

interface DevSettingsMenuItemProps {
  label: string;
  Icon: SvgIconComponent;
  onClick: () => void;
  testId?: string;
}

/** A row that leads to another of the developers' screens. */
export const DevSettingsMenuItem = ({
  label,
  Icon,
  onClick,
  testId = 'DevSettingsMenuItem',
}: DevSettingsMenuItemProps) => (
  <ListItem onClick={onClick} testId={testId}>
    <Icon />
    <ListItemContent>
      <Text variant="primaryBody1">{label}</Text>
    </ListItemContent>
    <ChevronRightOutlinedRight color="secondary" />
  </ListItem>
);
