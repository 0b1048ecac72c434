import { LDIndicatorDots } from '@/kit/native/LDIndicatorDots';
import { LDPill } from '@/kit/native/LDPill';
import { Box } from '../Box';
import { IconList } from '../list/IconList';
import { useTheme } from '../theme/useTheme';
import { BarChart } from './BarChart';
import { ChartSummary } from './ChartSummary';
import { LineChart } from './LineChart';

const views = [3, 8, 5, 13, 9, 21, 17];
const saves = [0, 2, 1, 4, 4, 6, 3];
const days = views.map((count, index) => ({
  xCoordinate: new Date(2026, 0, index + 1),
  yCoordinates: [count],
}));
const row = { flexDirection: 'row' } as const;

function Lines() {
  const { main } = useTheme().palette.primary;
  const { lupine } = useTheme().palette.common;
  return (
    <LineChart
      title="Views and saves"
      lines={[
        { name: 'Views', color: main, values: views },
        { name: 'Saves', color: lupine, values: saves },
      ]}
      xLabels={['Jan 1', 'Jan 4', 'Jan 7']}
      yInterval={5}
      formatYLabel={String}
      width={358}
      height={200}
      paddingRight={24}
    />
  );
}

export const preview = {
  title: 'Charts, pills and points',
  Component: () => (
    <>
      <ChartSummary
        header="Views"
        infoText="How often people opened your items"
        leftSubHeader="76"
        leftSubTitle="This week"
        rightSubHeader="11"
        rightSubTitle="A day"
      >
        <BarChart
          data={days}
          size="medium"
          screenReaderDescription="views of a week"
          screenReaderXAxisDescription="Day"
          screenReaderYAxisDescriptions={['Views']}
        />
      </ChartSummary>
      <Lines />
      <Box cx={row}>
        <LDPill data={{ text: 'Sold' }} />
        <LDPill data={{ text: 'Promoted', pillColor: 'white', border: true }} />
      </Box>
      <LDIndicatorDots count={4} selectedIndex={1} />
      <IconList
        list={[
          { title: 'Seen more often', subtitle: 'At the top of what people search for' },
          { title: 'Sold faster', subtitle: 'More people ask' },
        ]}
      />
    </>
  ),
};
