import { Divider } from '@/kit/core/Divider';

export const LDSeparator = () => <Divider />;
