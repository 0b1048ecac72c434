import { PortalProvider } from '@gorhom/portal';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { LDLoadingContextProvider } from './LDLoadingContextProvider';
import { StatusModalProvider } from './StatusModalProvider';
import { useLoadingState } from './useLoadingState';
import { useSetStatusModal } from './useSetStatusModal';

const texts = { spinner: 'Full-screen spinner', modal: 'Status card' };

function Actions() {
  const { startLoading, setSuccessful } = useLoadingState();
  const open = useSetStatusModal();
  const pay = () => {
    startLoading('Posting your listing', 'Please keep the app open.');
    setTimeout(() => setSuccessful('Posted'), 2000);
  };
  const remove = () => {
    const card = open('Deleting');
    setTimeout(() => card.setStatusModalError('Not deleted'), 2000);
  };
  return (
    <>
      <Box cx={{ height: 600 }} />
      <Button onClick={pay}>{texts.spinner}</Button>
      <Button onClick={remove}>{texts.modal}</Button>
    </>
  );
}

export const preview = {
  title: 'Spinner and status card',
  Component: () => (
    <PortalProvider>
      <StatusModalProvider>
        <LDLoadingContextProvider>
          <Actions />
        </LDLoadingContextProvider>
      </StatusModalProvider>
    </PortalProvider>
  ),
};
