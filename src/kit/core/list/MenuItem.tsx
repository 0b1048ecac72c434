import { ListItem, type ListItemProps } from './ListItem';

/** A row of a menu that does something. */
export const MenuItem = (props: ListItemProps & Required<Pick<ListItemProps, 'onClick'>>) => (
  <ListItem role="menuitem" {...props} />
);
