import { categoryParams } from '../categoryParams';
import type { EventParams } from '../logEvent';
import { AnalyticsActionType, AnalyticsElementType, AnalyticsToggleValues } from '../uiEvent';
import { AnalyticsPostFlowStep } from './AnalyticsPostFlowStep';
import { LDPostFlowAnalyticsController } from './LDPostFlowAnalyticsController';
import { PostFlowElement } from './postFlowNames';

const { Click, EndEditing, PreSelect, Show } = AnalyticsActionType;
const { Button, Cell, ListItem, TextField, Toggle } = AnalyticsElementType;

const onStep = (params: EventParams): EventParams => ({
  screen_name: LDPostFlowAnalyticsController.screenNameForStep(AnalyticsPostFlowStep.Step2),
  ...params,
});

const log = (params: EventParams): void => LDPostFlowAnalyticsController.logUIEventWithParams(onStep(params));

const logDetails = (eventName: string, params: EventParams): void =>
  LDPostFlowAnalyticsController.trackUIEventWithCategory(onStep(params), eventName);

/** Step 2 of posting: category, condition and the other details. */
export const LDPostFlowAnalyticsStep2 = {
  trackOnShown: (otherAttributes: string | undefined, condition: string | undefined): void =>
    logDetails('postflow_details_prefilled', {
      action_type: Show,
      other_attributes: otherAttributes,
      condition,
    }),

  trackNext: (condition: string | undefined, otherAttributes?: object): void =>
    logDetails('postflow_details_submitted', {
      action_type: Click,
      element_name: PostFlowElement.Next,
      element_type: Button,
      condition,
      other_attributes: otherAttributes && JSON.stringify(otherAttributes),
    }),

  trackMetaDataRowShownOrClicked: (actionType: AnalyticsActionType, elementName: string): void =>
    log({ action_type: actionType, element_name: elementName, element_type: Cell }),

  trackMetaDataModalValueEvent: (
    actionType: AnalyticsActionType,
    attributeKey: string,
    valueName: string,
  ): void =>
    log({
      action_type: actionType,
      element_name: `${actionType === Click ? 'Select' : 'Show'}&${attributeKey}`,
      element_type: ListItem,
      name: valueName,
    }),

  trackMetaDataModalDidToggleOther: (attributeKey: string, isOn: boolean): void =>
    log({
      action_type: Click,
      element_name: `OtherToggle&${attributeKey}`,
      element_type: Toggle,
      name: isOn ? AnalyticsToggleValues.On : AnalyticsToggleValues.Off,
    }),

  trackMetaDataModalOtherDidEndEditing: (attributeKey: string, text: string): void =>
    log({
      action_type: EndEditing,
      element_name: `OtherTextField&${attributeKey}`,
      element_type: TextField,
      name: text,
    }),

  trackMetaDataModalNavigation: (
    actionType: AnalyticsActionType,
    elementType: AnalyticsElementType,
    elementName: string,
  ): void => log({ action_type: actionType, element_name: elementName, element_type: elementType }),

  trackShowAdditionalMetaDataDetails: (elementName: string): void =>
    log({ action_type: Click, element_name: elementName, element_type: Button }),

  trackCategoryEvent: (
    actionType: AnalyticsActionType,
    elementName: string,
    isCategorizationEnforced: boolean,
    categoryId: string | undefined,
  ): void =>
    log({
      action_type: actionType,
      element_name: elementName,
      element_type: ListItem,
      categorization_enforced: String(isCategorizationEnforced),
      ...categoryParams(categoryId),
    }),

  trackAutoCategorizationEvent: (
    categoryId: string | undefined,
    categorizationAction: string,
    itemTitle: string | undefined,
    listingId: string | undefined,
    didUpdateDraft: boolean,
  ): void =>
    log({
      action_type: PreSelect,
      element_name: 'PostFlowAutoCategorizationAction',
      element_type: Cell,
      did_update_post_flow_draft: String(didUpdateDraft),
      categorization_action: categorizationAction,
      item_title: itemTitle,
      listing_id: listingId,
      ...categoryParams(categoryId),
    }),
};
