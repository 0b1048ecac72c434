import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { makeMutable } from 'react-native-reanimated';
import { BottomActionButton } from './BottomActionButton';
import { Box } from './Box';
import { Button } from './Button';

const post = { label: 'Post a job', onClick: () => undefined };
const own = { label: 'My Jobs', onClick: () => undefined };

const label = 'Slide';

function Examples() {
  const [showButton] = useState(() => makeMutable(true));
  return (
    <>
      <Button onClick={() => showButton.set(!showButton.get())}>{label}</Button>
      {[undefined, own].map((secondaryCTA) => (
        <Box key={secondaryCTA?.label ?? 'alone'} cx={styles.page}>
          <BottomActionButton showButton={showButton} primaryCTA={post} secondaryCTA={secondaryCTA} />
        </Box>
      ))}
    </>
  );
}

export const preview = { title: 'Bottom action button', Component: Examples };

const styles = StyleSheet.create({ page: { height: 80, overflow: 'hidden' } });
