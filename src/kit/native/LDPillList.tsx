import { LDList, type LDListProps } from './LDList';
import { LDPill, type PillData } from './LDPill';

type LDPillListProps = Pick<LDListProps<PillData>, 'data' | 'paddingLeft' | 'baseTestID'>;

const keyOf = (_pill: PillData, index: number) => String(index);
const renderPill = (data: PillData) => <LDPill data={data} />;

/** Pills in a row that scrolls sideways. */
export const LDPillList = (props: LDPillListProps) => (
  <LDList {...props} horizontal keyExtractor={keyOf} renderItem={renderPill} />
);
