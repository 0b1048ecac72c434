import { useIntl } from 'react-intl';
import { number, object, type StringSchema, string } from 'yup';
import { JobApplyMethod, WageType } from '@/graphql/generated/schema';
import { addWebsitePrefix } from '@/navigation/url/addWebsitePrefix';
import {
  descriptionMaxLengthMessage,
  descriptionMinLengthMessage,
  validationMessages as messages,
} from './validation.messages';

export const POST_CODE_LENGTH = 5;
const DESCRIPTION_MIN_LENGTH = 150;
export const DESCRIPTION_MAX_LENGTH = 5000;

/** The rules of the form for a job. The first one that a field breaks gives its message. */
export function usePostJobOverviewValidationSchema() {
  const { formatMessage } = useIntl();
  const required = string().required(formatMessage(messages.fieldRequired));
  const invalidPostCode = formatMessage(messages.jobLocationValidation);
  const amount = number().typeError(formatMessage(messages.amountIsNumber));

  const applyValues: Record<JobApplyMethod, StringSchema<string>> = {
    [JobApplyMethod.Website]: string()
      .transform(addWebsitePrefix)
      .url(formatMessage(messages.applicationUrlValid))
      .required(formatMessage(messages.websiteIsRequired)),
    [JobApplyMethod.Email]: string()
      .email(formatMessage(messages.emailMustBeValid))
      .required(formatMessage(messages.emailIsRequired)),
    [JobApplyMethod.Phone]: string().required(formatMessage(messages.phoneIsRequired)),
  };

  const postJobOverviewSchema = object({
    postCode: required.matches(/^\d+$/, invalidPostCode).length(POST_CODE_LENGTH, invalidPostCode),
    title: required,
    description: required
      .min(
        DESCRIPTION_MIN_LENGTH,
        formatMessage(descriptionMinLengthMessage, { descriptionMinLength: DESCRIPTION_MIN_LENGTH }),
      )
      .max(
        DESCRIPTION_MAX_LENGTH,
        formatMessage(descriptionMaxLengthMessage, { descriptionMaxLength: DESCRIPTION_MAX_LENGTH }),
      ),
    category: required,
    employmentType: required,
    employer: required,
    applyMethodValue: string().when('applyMethodType', ([method]: JobApplyMethod[], schema) =>
      method ? applyValues[method] : schema,
    ),
    wageMinAmount: amount.when('wageType', ([wageType], schema) => {
      if (wageType === WageType.Range) return schema.required(formatMessage(messages.minAmountRequired));
      return wageType ? schema.required(formatMessage(messages.amountIsRequired)) : schema;
    }),
    wageMaxAmount: amount.when(['wageType', 'wageMinAmount'], ([wageType, minimum], schema) => {
      if (wageType !== WageType.Range) return schema;
      const isRequired = schema.required(formatMessage(messages.maxAmountRequired));
      return Number(minimum)
        ? isRequired.moreThan(Number(minimum), formatMessage(messages.maxAmountHigherThan))
        : isRequired;
    }),
  });
  return { postJobOverviewSchema };
}
