import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Pill } from '@/kit/core/Pill';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { removeFilterMessage } from './categories.messages';

export interface FilterPillProps<Filter extends { label: string }> {
  filter: Filter;
  onRemove: (filter: Filter) => void;
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** A filter in use, which can be taken away. */
export function FilterPill<Filter extends { label: string }>({
  filter,
  onRemove,
  cx,
  ...props
}: FilterPillProps<Filter>) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <Pill
      {...props}
      variant="flat"
      label={filter.label}
      deleteLabel={formatMessage(removeFilterMessage, { label: filter.label })}
      onDelete={() => onRemove(filter)}
      cx={[styles.root, cx]}
    />
  );
}

const useStyles = makeStyles(({ palette: { common } }) => ({
  root: { borderWidth: 1, borderColor: common.granite, backgroundColor: common.rorazodOruraHighlight },
}));
