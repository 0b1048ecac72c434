/*
 * Gives the location picker ready handlers that need no knowledge of analytics. The screen name is
 * settled at construction and used by every handler, so one instance serves one kind of search.
 * Buttons share trackButton, while the text field has its own tracker.
 */
import { LDAnalyticsSearchPerformedModification } from './LDAnalyticsSearchPerformedModification';
import { LDSearchScreenName, LDSetZipCodeElementName } from './searchNames';

const { trackSetZipCodeButtonClick, trackSetZipCodeInputClick, trackTurnOnLocationDialogueShow } =
  LDAnalyticsSearchPerformedModification;

/** What the location picker reports, under the name of the first search or of later ones. */
export class LDSearchLocationPickerEventHandlers {
  private readonly screenName: string;

  constructor(isFirstSearch = false) {
    this.screenName = isFirstSearch ? LDSearchScreenName.SetZipcodeFTUE : LDSearchScreenName.SetZipcode;
  }

  private readonly trackButton = (elementName: LDSetZipCodeElementName, success?: boolean) =>
    trackSetZipCodeButtonClick({ elementName, screenName: this.screenName, success });

  /**
   * An arrow property keeps its instance, so it can be passed as a callback without binding. The
   * same holds for the other handlers.
   */
  readonly onLocationPermissionEnableClick = (success: boolean): void =>
    this.trackButton(LDSetZipCodeElementName.Enable, success);

  readonly onLocationPermissionNotNowClick = (): void => this.trackButton(LDSetZipCodeElementName.NotNow);

  /**
   * One press makes two events: first the button, then the dialogue that follows it.
   */
  readonly onGetMyLocationClick = (): void => {
    this.trackButton(LDSetZipCodeElementName.GetMyLocation);
    trackTurnOnLocationDialogueShow({ screenName: this.screenName });
  };

  readonly onSaveLocationClick = (success: boolean): void =>
    this.trackButton(LDSetZipCodeElementName.Save, success);

  readonly onFocusZipCodeTextInput = (): void =>
    trackSetZipCodeInputClick({
      elementName: LDSetZipCodeElementName.EnterZipCode,
      screenName: this.screenName,
    });
}
