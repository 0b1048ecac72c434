import { useState } from 'react';
import { Grid } from '@/kit/core/Grid';
import { Image } from '@/kit/core/Image';
import { ModularFeedModuleGridContainer } from './ModularFeedModuleGridContainer';
import { SaveSearchAlertBar } from './SaveSearchAlertBar';
import { SearchBox } from './SearchBox';

const description = {
  enabled: 'We tell you as soon as something new is for sale.',
  disabled: 'Get a message as soon as something new is for sale.',
};

const tiles = ['Table', 'Chair', 'Lamp', 'Sofa'].map((name) => (
  <Grid item xs={3} key={name}>
    <Image alt={name} ratio={1} />
  </Grid>
));

const searches = ['Oak table', 'Oak chair', 'Bicycle', 'Lamp'].map((label) => ({ id: label, label }));

function PredictedSearch() {
  const [text, setText] = useState('');
  const [known, setKnown] = useState(searches);
  return (
    <SearchBox
      value={text}
      onChange={setText}
      onClear={() => setText('')}
      predictions={known.filter(({ label }) => label.toLowerCase().startsWith(text.toLowerCase()))}
      onPredictionClick={({ label }) => setText(label)}
      onPredictionRemove={(gone) => setKnown(known.filter((search) => search !== gone))}
    />
  );
}

function Search() {
  const [isSet, setIsSet] = useState(false);
  return (
    <>
      <PredictedSearch />
      <SaveSearchAlertBar alertEnabled={isSet} description={description} onToggle={setIsSet} />
      <SaveSearchAlertBar alertEnabled disabled description={description} onToggle={setIsSet} />
      <ModularFeedModuleGridContainer title="Near you">{tiles}</ModularFeedModuleGridContainer>
      <ModularFeedModuleGridContainer
        title="Oak furniture"
        subTitle="From your last search"
        actionPath="/search?query=oak"
        seeMoreCtaEnabled
      >
        {tiles}
      </ModularFeedModuleGridContainer>
      <ModularFeedModuleGridContainer
        variant="interspersed"
        title="Oak furniture"
        subTitle="From your last search"
        actionPath="/search?query=oak"
        seeMoreCtaEnabled
      >
        {tiles}
      </ModularFeedModuleGridContainer>
    </>
  );
}

export const preview = { title: 'Search', Component: Search };
