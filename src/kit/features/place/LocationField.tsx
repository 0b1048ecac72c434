import { useField } from 'formik';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { postCodeMask } from '@/kit/core/form/masks';
import { TextField } from '@/kit/core/form/TextField';
import { useLatestCall } from '@/kit/core/hooks/useLatestCall';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { Pin } from '@/kit/core/icons/Pin';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { placeMessages as messages } from './place.messages';

export interface FoundLocation {
  city: string;
  state: string;
  zipCode: string;
}

export interface LocationFieldProps {
  name: string;
  /** City and state found for the ZIP code. */
  city?: string | null;
  state?: string | null;
  /** City and state are being looked up. */
  loading?: boolean;
  /** Answers the ZIP code of the phone's place, or an empty text: then what was typed stays. */
  onGetMyLocation: () => Promise<string>;
  cx?: Cx;
  testId?: string;
}

/** A place by its ZIP code, typed or taken from the phone. */
export function LocationField({
  name,
  city,
  state,
  loading = false,
  onGetMyLocation,
  cx,
  testId,
}: LocationFieldProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const [, , { setValue }] = useField<string>(name);
  const [isTyped, setIsTyped] = useState(false);
  const myLocation = useLatestCall(onGetMyLocation);
  const { run, loading: isLocating } = useSingleAction(async () => {
    const zipCode = await myLocation.run();
    if (!zipCode) return;
    setIsTyped(false);
    await setValue(zipCode);
  });
  return (
    <Box cx={[styles.root, cx]} testId={testId}>
      <TextField
        name={name}
        label={formatMessage(messages.zipCode)}
        // City and state are hidden once another ZIP code is typed.
        helpText={city && state && !isTyped ? `${city}, ${state}` : undefined}
        InputProps={{
          mask: postCodeMask,
          inputMode: 'numeric',
          autoComplete: 'postal-code',
          'aria-busy': loading,
          onChange: () => {
            setIsTyped(true);
            myLocation.cancel();
          },
        }}
      />
      <Button
        variant="secondary"
        startIcon={Pin}
        loading={loading || isLocating}
        onClick={run}
        testId={testId && `${testId}.myLocation`}
      >
        {formatMessage(messages.myLocation)}
      </Button>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { gap: spacing(2) } }));
