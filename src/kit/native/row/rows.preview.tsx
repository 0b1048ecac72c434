import { useState } from 'react';
import { Box } from '@/kit/core/Box';
import { LDAutosFillCarFront } from '../icons/LDAutosFillCarFront';
import { LDActivityIndicator } from '../LDActivityIndicator';
import { LDExpandingTextSection } from '../LDExpandingTextSection';
import { LDFade } from '../LDFade';
import { LDSegmentedControl } from '../LDSegmentedControl';
import { LDText } from '../LDText';
import { LDFlexibleRow } from './LDFlexibleRow';
import { LDFlexibleRowContainer } from './LDFlexibleRowContainer';
import { LDSelectableContextProvider } from './LDSelectableContextProvider';
import { LDSelectableRow } from './LDSelectableRow';

const longText = 'We have sold good used things to our neighbours since 1987, and we are open on Sundays. ';

const Line = ({ text }: { text: string }) => <LDText>{text}</LDText>;

function Rows() {
  const [isOn, setIsOn] = useState(false);
  const press = () => setIsOn(!isOn);
  return (
    <>
      <LDFlexibleRowContainer>
        <LDFlexibleRow mainContent="A row that leads on" clickAction={press} />
        <LDFlexibleRow
          mainContent="With an icon and a second line"
          subContent="That says more"
          leftIcon={LDAutosFillCarFront}
          clickAction={press}
        />
        <LDFlexibleRow
          mainContent="With a switch"
          subContent={{
            subText: 'Off by default.',
            clickableSubText: 'Why?',
            clickableSubTextClickAction: press,
          }}
          rightArrowHidden
          rightAction={{
            type: 'switch',
            props: { accessibilityLabel: 'Switch', state: isOn, onChange: setIsOn },
          }}
        />
        <LDFlexibleRow
          mainContent="With a word"
          rightArrowHidden
          rightAction={{ type: 'linktext', props: 'Edit' }}
          clickAction={press}
        />
      </LDFlexibleRowContainer>
      {[false, true].map((multiSelect) => (
        <LDSelectableContextProvider
          key={String(multiSelect)}
          multiSelect={multiSelect}
          initialSelections={['1']}
        >
          <LDSelectableRow selectId="1" mainContent={multiSelect ? 'Any of these' : 'One of these'} />
          <LDSelectableRow selectId="2" mainContent="Another" subContent="With a second line" />
          <LDSelectableRow selectId="3" mainContent="Not now" disabled />
        </LDSelectableContextProvider>
      ))}
      <LDExpandingTextSection
        text={longText.repeat(5)}
        truncateThreshold={3}
        expandButtonTitle="See more"
        collapseButtonTitle="See less"
      />
      <LDFade dataLoaded={isOn} emptyView={<LDActivityIndicator />}>
        <Line text="Appears once the switch is on" />
      </LDFade>
      <Box cx={{ height: 160 }}>
        <LDSegmentedControl
          tabs={[
            { title: 'Followers', tabContent: <Line text="The first page" /> },
            { title: 'Following', tabContent: <Line text="The second page" />, showGleam: true },
          ]}
        />
      </Box>
    </>
  );
}

export const preview = { title: 'Rows, choices and pages', Component: Rows };
