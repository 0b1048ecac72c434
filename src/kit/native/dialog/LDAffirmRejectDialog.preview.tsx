import { Box } from '@/kit/core/Box';
import { PinOutlined } from '@/kit/core/icons/PinOutlined';
import { LDCameraOutline } from '../icons/LDCameraOutline';
import { LDAffirmRejectDialog } from './LDAffirmRejectDialog';

const nothing = () => undefined;

export const preview = {
  title: 'LDAffirmRejectDialog',
  Component: () => (
    <>
      <Box cx={{ height: 330 }}>
        <LDAffirmRejectDialog
          icon={LDCameraOutline}
          title="Take photos of what you sell"
          body="Lindora needs your camera for that. You can change this in the settings at any time."
          affirmText="Allow"
          rejectText="Not now"
          onAffirm={nothing}
        />
      </Box>
      <Box cx={{ height: 330 }}>
        <LDAffirmRejectDialog
          icon={PinOutlined}
          title="Your listing is no longer pinned"
          affirmText="Got it"
          onAffirm={nothing}
        />
      </Box>
    </>
  ),
};
