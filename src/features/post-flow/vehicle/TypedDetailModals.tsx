import { useState } from 'react';
import { useIntl } from 'react-intl';
import { LDInput } from '@/kit/native/LDInput';
import { useFocusAfterOpening } from '@/kit/native/useFocusAfterOpening';
import { PostFlowModalDoneButton } from '../details/PostFlowModalDoneButton';
import { useVehicleDetails } from './useVehicleDetails';
import { vehicleMessages as messages } from './vehicle.messages';
import { formatMileageInput, formatVIN, isValidVIN } from './vehicleInputs';

/** What is typed counts with "Done". */
export function MileageModal({ onClose }: { onClose: () => void }) {
  const { formatMessage } = useIntl();
  const { vehicle, updateVehicle } = useVehicleDetails();
  const [text, setText] = useState(vehicle.mileage ?? '');
  const entry = useFocusAfterOpening();
  const finish = () => {
    updateVehicle({ mileage: text === '0' ? undefined : text });
    onClose();
  };
  return (
    <>
      <LDInput
        ref={entry}
        text={text}
        textChangeHandler={(typed) => setText(formatMileageInput(typed))}
        hint={formatMessage(messages.mileageHint)}
        accessibilityLabel={formatMessage(messages.mileage)}
        keyboardType="number-pad"
        textAlign="center"
        textType="price"
        baseTestID="post-flow.2.vehicle-mileage"
      />
      <PostFlowModalDoneButton disabled={!text} onClick={finish} />
    </>
  );
}

export function VINModal({ onClose }: { onClose: () => void }) {
  const { formatMessage } = useIntl();
  const { vehicle, updateVehicle } = useVehicleDetails();
  const [text, setText] = useState(vehicle.vehicleVIN ?? '');
  const [isRefused, setIsRefused] = useState(false);
  const entry = useFocusAfterOpening();
  const isWrong = isRefused && !isValidVIN(text);
  const finish = () => {
    if (!isValidVIN(text)) return setIsRefused(true);
    updateVehicle({ vehicleVIN: text });
    onClose();
  };
  return (
    <>
      <LDInput
        ref={entry}
        text={text}
        textChangeHandler={(typed) => setText(formatVIN(typed))}
        hint={formatMessage(messages.vin)}
        leftHelperText={formatMessage(messages.vinHelp)}
        error={isWrong ? formatMessage(messages.vinInvalid) : undefined}
        autoCapitalize="characters"
        autoComplete="off"
        autoCorrect={false}
        keyboardType="ascii-capable"
        textAlign="center"
        textType="headline2"
        baseTestID="post-flow.2.vehicle-vin"
      />
      <PostFlowModalDoneButton onClick={finish} />
    </>
  );
}
