import { type ReactNode, useState } from 'react';
import { ErrorBoundary } from '@/kit/core/error/ErrorBoundary';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { DevSettingsScreen } from '../DevSettingsScreen';
import { useDevSettingsNavigation } from '../useDevSettingsNavigation';
import { DeveloperErrorListItem } from './DeveloperErrorListItem';
import { NetworkError } from './NetworkError';
import { createSampleError } from './sampleErrors';
import { ThrowErrorComponent } from './ThrowErrorComponent';

const sampleError = createSampleError();

/** One green point, which fills the place of the icon. */
const ICON =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAIAAACQd1PeAAAADElEQVR4nGNgaEgAAAFkAOGJwRomAAAAAElFTkSuQmCC';
const sampleErrorWithIcon = createSampleError(ICON);

/** Each way in which the app says that something went wrong. */
export function DeveloperErrorScreen() {
  const [example, setExample] = useState<ReactNode>();
  const { closeDevSettings } = useDevSettingsNavigation();
  const close = () => setExample(undefined);

  const presentError = (error: unknown) => {
    // Error dialogs would lie under the developers' sheet.
    closeDevSettings();
    LDCommonNavs.presentError({ error });
  };

  return (
    <DevSettingsScreen title="Errors" onBack={example ? close : undefined}>
      <ScreenContent gutter scrollable>
        {/* A boundary of its own: that of the screen would take the back button away as well. */}
        {example ? (
          <ErrorBoundary onReset={close}>{example}</ErrorBoundary>
        ) : (
          <>
            <DeveloperErrorListItem
              vesskin
              primaryLabel="Error state"
              secondaryLabel="Stands in place of content that failed to load"
              onPress={() => setExample(<ErrorState error={sampleError} />)}
              testId="ErrorState"
            />
            <DeveloperErrorListItem
              vesskin
              primaryLabel="Network error"
              secondaryLabel="Goes away at the next try"
              onPress={() => setExample(<NetworkError onSuccess={close} />)}
              testId="NetworkError"
            />
            <DeveloperErrorListItem
              deprecated
              primaryLabel="Common error state"
              secondaryLabel="The older form of the error state"
              onPress={() => setExample(<LDCommonErrorState error={sampleError} buttonHandler={close} />)}
              testId="CommonErrorState"
            />
            <DeveloperErrorListItem
              primaryLabel="Error dialog"
              secondaryLabel="Tells what the server said, and what can be done"
              onPress={() => presentError(sampleError)}
              testId="ErrorDialog"
            />
            <DeveloperErrorListItem
              primaryLabel="Error dialog with icon"
              secondaryLabel="The server has sent a picture too"
              onPress={() => presentError(sampleErrorWithIcon)}
              testId="ErrorDialogWithIcon"
            />
            <DeveloperErrorListItem
              primaryLabel="Error boundary"
              secondaryLabel="A component can't be drawn"
              onPress={() => setExample(<ThrowErrorComponent error={new Error('Thrown on purpose')} />)}
              testId="ErrorBoundary"
            />
          </>
        )}
      </ScreenContent>
    </DevSettingsScreen>
  );
}
