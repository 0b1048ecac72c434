import { createContext, type PropsWithChildren, Suspense, useContext, useState } from 'react';
import { lazyPart } from '@/kit/core/lazyPart';
import { useSearchLocation } from '@/state/useSearchLocation';
import type { LocationDetails } from '../LocationDetails';

/** Move dialog, loaded when it's needed: few people are ever asked. */
const UpdateLocationModal = lazyPart(() =>
  import('./UpdateLocationModal').then((module) => module.UpdateLocationModal),
);

interface UpdateLocationModalContextValue {
  /** Opens the move dialog for the place given, else for the one around which the user searches. */
  openUpdateLocationModal: (location?: LocationDetails) => void;
}

const UpdateLocationModalContext = createContext<UpdateLocationModalContextValue>({
  openUpdateLocationModal: () => {},
});

export const useUpdateLocationModalProvider = () => useContext(UpdateLocationModalContext);

/** Holds the move dialog for profiles. Callers ask `useAddProfileLocation` first if it is due. */
export function UpdateLocationModalProvider({ children }: PropsWithChildren) {
  const [searchLocation] = useSearchLocation();
  const [question, setQuestion] = useState<{ location?: LocationDetails; isOpen: boolean }>();
  const openUpdateLocationModal = (location?: LocationDetails) => setQuestion({ location, isOpen: true });

  return (
    <UpdateLocationModalContext value={{ openUpdateLocationModal }}>
      {children}
      {question && (
        <Suspense>
          <UpdateLocationModal
            open={question.isOpen}
            onClose={() => setQuestion({ ...question, isOpen: false })}
            location={question.location ?? searchLocation}
          />
        </Suspense>
      )}
    </UpdateLocationModalContext>
  );
}
