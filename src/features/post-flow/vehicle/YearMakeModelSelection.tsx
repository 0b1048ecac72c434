import { Fragment, useState } from 'react';
import { useIntl } from 'react-intl';
import { LDAutosFillCarFront } from '@/kit/native/icons/LDAutosFillCarFront';
import { LDSearch } from '@/kit/native/icons/LDSearch';
import { LDEmptyState } from '@/kit/native/LDEmptyState';
import { LDFlex } from '@/kit/native/LDFlex';
import { LDInput } from '@/kit/native/LDInput';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { DetailsChoices } from '../details/DetailsChoices';
import { searchListMessage } from '../details/details.messages';
import { PostFlowStepper } from '../frame/PostFlowStepper';
import { vehicleMessages as messages } from './vehicle.messages';

const steps = ['year', 'make', 'model'] as const;

interface YearMakeModelSelectionProps {
  attributeName: (typeof steps)[number];
  title: string;
  data: readonly { name: string | null }[];
  /** Year, make and model, as far as they are chosen. */
  chosen: Partial<Record<(typeof steps)[number], string>>;
  /** Shown when a search finds nothing. */
  empty: { title: string; subtitle: string };
  onSelect: (name: string) => void;
}

const testID = 'post-flow.2.vehicle-make-model';

/** One step: a list that can be searched, under what has been chosen so far. */
export function YearMakeModelSelection({
  attributeName,
  title,
  data,
  chosen,
  empty,
  onSelect,
}: YearMakeModelSelectionProps) {
  const { formatMessage } = useIntl();
  const [search, setSearch] = useState('');
  const names = data.flatMap(({ name }) => name ?? []);
  const found = names.filter((name) => name.toLowerCase().includes(search.toLowerCase().trim()));
  return (
    <LDFlex direction="column" grow={1} basis={0}>
      <LDMargin marginLeftStep={4} marginRightStep={4} direction="column">
        <LDStack direction="column" childSeparationStep={4}>
          <LDText textType="secondaryBody2" textAlign="center" color="secondary">
            {steps.map((step, index) => (
              <Fragment key={step}>
                {index > 0 && ', '}
                <LDText textType="secondaryBody2" color={chosen[step] ? 'primary' : 'hint'}>
                  {chosen[step] ?? formatMessage(messages[step])}
                </LDText>
              </Fragment>
            ))}
          </LDText>
          <PostFlowStepper
            steps={steps.map(() => ({}))}
            progress={steps.indexOf(attributeName)}
            baseTestID={testID}
          />
          <LDInput
            text={search}
            textChangeHandler={setSearch}
            onClear={() => setSearch('')}
            leadingIcon={LDSearch}
            hint={formatMessage(searchListMessage, { attribute: title.toLowerCase() })}
            baseTestID={`${testID}.search`}
          />
        </LDStack>
      </LDMargin>
      <LDScrollView>
        <LDMargin marginLeftStep={4} marginRightStep={4} marginBottomStep={8} direction="column">
          {found.length ? (
            <DetailsChoices
              choices={found.map((name) => ({ id: name, text: name }))}
              chosen={[chosen[attributeName] ?? '']}
              analyticsName={attributeName}
              onPress={({ id }) => onSelect(id)}
              testID={testID}
            />
          ) : (
            <LDEmptyState {...empty} icon={LDAutosFillCarFront} iconTint="link" />
          )}
        </LDMargin>
      </LDScrollView>
    </LDFlex>
  );
}
