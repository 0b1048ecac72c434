import { type MessageDescriptor, useIntl } from 'react-intl';
import { JobsCategoryMap } from '@/config/JobsCategoryMap';
import { useGetJobPropertiesQuery } from '@/graphql/generated/jobs';
import { JobApplyMethod, WageRate, WorkplaceType } from '@/graphql/generated/schema';
import { optionMessages as messages } from './overview.messages';

const toOption = (value: string, label: string) => ({ id: value, value, label });

const categories = Object.values(JobsCategoryMap)
  .flatMap((category) => (category ? toOption(category.id, category.label) : []))
  .sort((a, b) => a.label.localeCompare(b.label));

const workplaceTypes: Record<WorkplaceType, MessageDescriptor> = {
  [WorkplaceType.OnSite]: messages.onSite,
  [WorkplaceType.Remote]: messages.remote,
  [WorkplaceType.Hybrid]: messages.hybrid,
};

const wageRates: Record<WageRate, MessageDescriptor> = {
  [WageRate.Hourly]: messages.hourly,
  [WageRate.Daily]: messages.daily,
  [WageRate.Weekly]: messages.weekly,
  [WageRate.Monthly]: messages.monthly,
  [WageRate.Annually]: messages.annually,
};

const shiftTypes = {
  DAY: messages.dayShift,
  EVENING: messages.eveningShift,
  NIGHT: messages.nightShift,
  FLEXIBLE: messages.flexible,
};

const applyMethods: Record<JobApplyMethod, MessageDescriptor> = {
  [JobApplyMethod.Website]: messages.website,
  [JobApplyMethod.Email]: messages.email,
  [JobApplyMethod.Phone]: messages.phone,
};

/** Options to choose from in the form for a job. */
export function useJobFormOptions() {
  const { formatMessage } = useIntl();
  const { data, error, refetch } = useGetJobPropertiesQuery();
  const toOptions = (labels: Record<string, MessageDescriptor>) =>
    Object.entries(labels).map(([value, label]) => toOption(value, formatMessage(label)));
  return {
    categories,
    employmentTypes: {
      options:
        data &&
        (data.jobProperties?.jobTypes ?? []).flatMap(({ value, label }) =>
          value ? toOption(value, label ?? value) : [],
        ),
      error,
      onRetry: () => refetch().catch(() => undefined),
    },
    shiftTypes: toOptions(shiftTypes),
    workplaceTypes: toOptions(workplaceTypes),
    wageRates: toOptions(wageRates),
    applyMethods: toOptions(applyMethods),
  };
}
