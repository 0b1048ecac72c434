import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { interrupt } from '@/frame/interrupt';
import { Box } from '@/kit/core/Box';
import { FeatureHighlightElement } from '@/kit/core/highlight/FeatureHighlightElement';
import { FeatureHighlightScreenProvider } from '@/kit/core/highlight/FeatureHighlightScreenProvider';
import { StoreFrontOutlined } from '@/kit/core/icons/StoreFrontOutlined';
import { ActionIcon, actionIconOverhang } from '@/kit/core/screen/ActionIcon';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useOnFocus } from '@/navigation/useOnFocus';
import { OS } from '@/platform/device/os';
import { LDRunner } from '@/state/runner/LDRunner';
import { FTUEStorageKey } from '@/state/storage/storageKeys';
import { headerMessages as messages } from './header.messages';

interface BusinessToolsActionProps {
  onClick: () => void;
  testId: string;
}

/** Margin of the highlight's text, which stands below the other person's name. */
const MARGIN = { android: 12, ios: 10 }[OS];

/** Opens what helps a business to answer. It is pointed out the first time that a business sees it. */
export function BusinessToolsAction({ onClick, testId }: BusinessToolsActionProps) {
  const { formatMessage } = useIntl();
  const { spacing } = useTheme();
  const ready = useFTUEFeatureHighlight(FTUEStorageKey.businessTools);
  return (
    <FeatureHighlightScreenProvider>
      <Box cx={actionIconOverhang.right}>
        <FeatureHighlightElement
          ready={ready}
          testId="BusinessToolsHighlight"
          animatedBorderProps={{ borderRadius: 24, borderWidth: 4 }}
          infoBoxProps={{
            content: formatMessage(messages.toolsHint),
            alignment: 'center',
            position: 'bottom',
            margin: spacing(MARGIN),
          }}
        >
          <ActionIcon aria-label={formatMessage(messages.tools)} onClick={onClick} testId={testId}>
            <StoreFrontOutlined color="primary" />
          </ActionIcon>
        </FeatureHighlightElement>
      </Box>
    </FeatureHighlightScreenProvider>
  );
}

/** Whether to highlight a feature: true the first time ever, until the screen is left. */
function useFTUEFeatureHighlight(key: string): boolean {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    interrupt(() => LDRunner(key).runOnce(() => setReady(true))).catch(() => undefined);
  }, [key]);
  useOnFocus(undefined, () => setReady(false));
  return ready;
}
