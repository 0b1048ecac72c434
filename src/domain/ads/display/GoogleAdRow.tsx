import { useState } from 'react';
import { Box } from '@/kit/core/Box';
import { getAdRowHeight } from '../adTileSizes';
import { LDGoogleAd, type LDGoogleAdProps } from './LDGoogleAd';

/** An ad with a row to itself. The row closes if the ad doesn't come. */
export const GoogleAdRow = (props: LDGoogleAdProps) => <Row key={props.source.ldAdId} {...props} />;

function Row(props: LDGoogleAdProps) {
  const [isMissing, setIsMissing] = useState(false);
  if (isMissing) return null;
  return (
    <Box cx={{ height: getAdRowHeight(props.source) }}>
      <LDGoogleAd {...props} onMissing={() => setIsMissing(true)} />
    </Box>
  );
}
