import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useGetVehicleFeaturesQuery } from '@/graphql/generated/autos';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { resizeIcon } from '@/kit/native/icons/createLDIcon';
import { LDCheckIcon } from '@/kit/native/icons/LDCheckIcon';
import { LDButton } from '@/kit/native/LDButton';
import { LDStack } from '@/kit/native/LDStack';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';

/** Features of each category that are shown side by side before somebody asks for all. */
const SHOWN_AT_FIRST = 7;

interface LDAutosTypicalFeaturesProps {
  vehicleId: string;
  /** Mobile layout: the categories stand one below the other, at first only one of them. */
  mobileLayout?: boolean;
}

/** Typical features of vehicles of this make. */
export function LDAutosTypicalFeatures({ vehicleId, mobileLayout = true }: LDAutosTypicalFeaturesProps) {
  const { formatMessage } = useIntl();
  const { data } = useGetVehicleFeaturesQuery({ variables: { id: vehicleId } });
  const [isExpanded, setIsExpanded] = useState(false);
  if (!data) return null;

  const categories = [...(data.vehicleFeatures?.optionCategories ?? [])].sort((a, b) =>
    (a.label ?? '').localeCompare(b.label ?? ''),
  );
  const shownCategories = mobileLayout && !isExpanded ? categories.slice(0, 1) : categories;
  const shownOptions = mobileLayout || isExpanded ? undefined : SHOWN_AT_FIRST;
  const hasMore = mobileLayout
    ? categories.length > 1
    : categories.some(({ options }) => (options?.length ?? 0) > SHOWN_AT_FIRST);

  return (
    <LDStack direction="column" childSeparationStep={4}>
      <LDStack direction={mobileLayout ? 'column' : 'row'} childSeparationStep={4}>
        {shownCategories.map(({ label, options }) => (
          <LDStack
            key={label}
            direction="column"
            childSeparationStep={1}
            {...(!mobileLayout && { grow: 1, basis: 0 })}
          >
            <LDText textType="secondaryBody1">{label}</LDText>
            {options?.slice(0, shownOptions).map((option) => (
              <LDStack
                key={option.label}
                direction="row"
                crossAxisDistribution="center"
                childSeparationStep={2}
              >
                <LDSVG localSVG={resizeIcon(LDCheckIcon, 16)} />
                <LDText textType="secondaryBody2">{option.label}</LDText>
              </LDStack>
            ))}
          </LDStack>
        ))}
      </LDStack>
      {hasMore && (
        <LDButton
          buttonType="flat"
          title={formatMessage(isExpanded ? commonActions.showLess : commonActions.showMore)}
          onClick={() => setIsExpanded(!isExpanded)}
        />
      )}
    </LDStack>
  );
}
