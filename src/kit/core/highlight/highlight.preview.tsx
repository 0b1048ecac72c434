import { useState } from 'react';
import { Box } from '../Box';
import { Button } from '../Button';
import { FeatureHighlightElement } from './FeatureHighlightElement';
import { FeatureHighlightScreenProvider } from './FeatureHighlightScreenProvider';

const texts = { show: 'Show what is new', save: 'Save search' };

function Highlights() {
  const [ready, setReady] = useState(false);
  return (
    <FeatureHighlightScreenProvider>
      <Button onClick={() => setReady(!ready)}>{texts.show}</Button>
      <Box cx={{ height: 400 }} />
      <Box cx={{ alignSelf: 'flex-end' }}>
        <FeatureHighlightElement
          ready={ready}
          highlightPadding={4}
          infoBoxProps={{
            content: 'Get notified when new\nlistings are posted',
            alignment: 'right',
            margin: 24,
          }}
        >
          <Button variant="primary">{texts.save}</Button>
        </FeatureHighlightElement>
      </Box>
    </FeatureHighlightScreenProvider>
  );
}

export const preview = { title: 'Feature highlight', Component: Highlights };
