import { useState } from 'react';
import { Box } from '@/kit/core/Box';
import { LDGoogleAd, type LDGoogleAdProps } from './LDGoogleAd';

interface GoogleAdRowProps extends LDGoogleAdProps {
  height: number;
}

/** An ad with a row to itself. The row closes if the ad doesn't come. */
export const GoogleAdRow = (props: GoogleAdRowProps) => <Row key={props.source.ldAdId} {...props} />;

function Row({ height, ...props }: GoogleAdRowProps) {
  const [isMissing, setIsMissing] = useState(false);
  if (isMissing) return null;
  return (
    <Box cx={{ height }}>
      <LDGoogleAd {...props} onMissing={() => setIsMissing(true)} />
    </Box>
  );
}
