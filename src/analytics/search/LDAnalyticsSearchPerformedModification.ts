/*
 * Reports how a person sets the place to search in. Every step is logged as the same modification
 * event and is told apart by its element and action. Button presses are also handed to the
 * attribution service, while focusing the zip code field and showing the location dialogue stay in
 * the ordinary log.
 */
import { logAppsflyerEvent } from '../appsflyer';
import { type EventParams, logEvent } from '../logEvent';
import {
  AnalyticsActionType,
  AnalyticsElementType,
  buildClickEventParams,
  buildUIEventParams,
} from '../uiEvent';
import {
  LDSearchAppsFlyerEventType,
  LDSearchEventType,
  type LDSetLocationElementName,
  LDSetZipCodeElementName,
} from './searchNames';

type ZipCodeClick = { elementName: LDSetZipCodeElementName; screenName: string; success?: boolean };

type LocationClick = { elementName: LDSetLocationElementName; screenName: string; zipcode?: string | null };

const { Button, Dialogue, TextField } = AnalyticsElementType;

const log = (params: EventParams) => logEvent(LDSearchEventType.PerformedModification, params);

/**
 * Both services receive the same parameters. The success field travels as data and does not decide
 * whether the second call is made, so a press with success false is handed on too.
 */
const logWithAttribution = (params: EventParams) => {
  log(params);
  logAppsflyerEvent(LDSearchAppsFlyerEventType.LocationSetSuccess, params);
};

/** The steps by which a person chooses where to search. */
export const LDAnalyticsSearchPerformedModification = {
  trackSetZipCodeButtonClick: ({ elementName, screenName, success }: ZipCodeClick): void =>
    logWithAttribution({ ...buildClickEventParams(screenName, elementName, Button), success }),

  trackSetZipCodeInputClick: ({ elementName, screenName, success }: ZipCodeClick): void =>
    log({ ...buildClickEventParams(screenName, elementName, TextField), success }),

  trackTurnOnLocationDialogueShow: ({ screenName }: { screenName: string }): void =>
    log(
      buildUIEventParams(
        screenName,
        LDSetZipCodeElementName.TurnOnLocationDialogue,
        Dialogue,
        AnalyticsActionType.Show,
      ),
    ),

  // Differs from the zip code button in its set of elements and in carrying the chosen zip code
  // instead of an outcome.
  trackSetLocationButtonClick: ({ elementName, screenName, zipcode }: LocationClick): void =>
    logWithAttribution({ ...buildClickEventParams(screenName, elementName, Button), zipcode }),
};
