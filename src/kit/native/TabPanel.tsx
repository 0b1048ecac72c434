import { Box, type BoxProps } from '@/kit/core/Box';

export interface TabPanelProps extends Pick<BoxProps, 'cx' | 'children'> {
  isShown: boolean;
}

/** A page behind a tab. It stays mounted while another one is shown. */
export const TabPanel = ({ isShown, ...props }: TabPanelProps) => (
  <Box role="tabpanel" aria-hidden={!isShown} {...props} />
);
