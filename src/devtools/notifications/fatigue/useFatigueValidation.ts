import { useIntl } from 'react-intl';
import { number, object, ref } from 'yup';
import { fatigueLogicMessages as messages } from './fatigueLogic.messages';

export function useFatigueValidation() {
  const { formatMessage } = useIntl();
  const field = (name: keyof typeof messages, least: Parameters<ReturnType<typeof number>['min']>[0]) =>
    number()
      .typeError(formatMessage(messages[name].number))
      .required(formatMessage(messages[name].required))
      .min(least, formatMessage(messages[name].min));
  return object({
    smallCooldown: field('smallCooldown', 0),
    bigCooldown: field('bigCooldown', ref('smallCooldown')),
    seenLimit: field('seenLimit', 1),
  });
}
