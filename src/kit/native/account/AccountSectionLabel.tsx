import { LDMargin } from '../LDMargin';
import { LDText } from '../LDText';

/** Names a section of the account tab. */
export const AccountSectionLabel = ({ title }: { title: string }) => (
  <LDMargin marginLeftStep={4} marginTopStep={4} height={48} axisDistribution="center" direction="column">
    <LDText textType="headline3">{title}</LDText>
  </LDMargin>
);
