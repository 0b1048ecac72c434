import type { ReactNode } from 'react';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDStack } from '@/kit/native/LDStack';
import { MARGIN } from './sizes';

interface PageBodyProps {
  /** Buttons that stay in sight below the page. */
  footer?: ReactNode;
  children: ReactNode;
}

/** Content of a page about a return, below its header bar. */
export const PageBody = ({ footer, children }: PageBodyProps) => (
  <>
    <LDScrollView onlyScrollsWhenNeeded>
      <LDMargin direction="column" marginStep={MARGIN}>
        <LDStack direction="column" childSeparationStep={MARGIN}>
          {children}
        </LDStack>
      </LDMargin>
    </LDScrollView>
    {footer && (
      <LDMargin direction="column" marginStep={MARGIN}>
        {footer}
      </LDMargin>
    )}
  </>
);
