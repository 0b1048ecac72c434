import { useState } from 'react';
import { Box } from '@/kit/core/Box';
import { LDAvatar } from './LDAvatar';
import { LDFlex } from './LDFlex';
import { LDList } from './LDList';
import { LDMargin } from './LDMargin';
import { LDSectionList } from './LDSectionList';
import { LDText } from './LDText';

const people = (count: number) => Array.from({ length: count }, (_, index) => `Person ${index + 1}`);
const sections = [
  { headerData: 'Popular', rows: ['Ford', 'Honda', 'Toyota'] },
  { headerData: 'All makes', rows: ['Acura', 'Alfa Romeo', 'Audi', 'BMW'] },
];

const Row = ({ name }: { name: string }) => (
  <LDMargin marginStep={3} crossAxisDistribution="center">
    <LDAvatar size={40} />
    <LDMargin marginLeftStep={3}>
      <LDText>{name}</LDText>
    </LDMargin>
  </LDMargin>
);

function Lists() {
  const [count, setCount] = useState(20);
  const loadMore = async () => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    setCount((shown) => Math.min(shown + 20, 60));
  };
  return (
    <>
      <Box cx={{ height: 56 }}>
        <LDList
          horizontal
          paddingLeft={12}
          data={people(12)}
          keyExtractor={(name) => name}
          renderItem={() => (
            <LDFlex width={56}>
              <LDAvatar size={48} isLocalBusiness />
            </LDFlex>
          )}
        />
      </Box>
      <Box cx={{ height: 300 }}>
        <LDList
          data={people(count)}
          keyExtractor={(name) => name}
          renderItem={(name) => <Row name={name} />}
          showSeparator
          onEndReached={loadMore}
          hasMoreItems={count < 60}
        />
      </Box>
      <Box cx={{ height: 300 }}>
        <LDSectionList
          sections={sections}
          keyExtractor={(make) => make}
          renderRow={(make) => <Row name={make} />}
        />
      </Box>
    </>
  );
}

export const preview = { title: 'LDList', isFullWidth: true, Component: Lists };
