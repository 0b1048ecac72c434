import { Fragment } from 'react';
import { ScrollView } from 'react-native-gesture-handler';
import { Divider } from '@/kit/core/Divider';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { Pan3D } from './Pan3D';
import { Scalable } from './Scalable';
import { Throwable } from './Throwable';

const sections = [
  {
    text: 'A pan gesture tells how far the finger has moved. Kept in an animated value, that tilts the panel below.',
    example: <Pan3D />,
  },
  {
    text: 'A combination of a pan gesture and a decay modifier can make an easily throwable object. (Note: the decay effect does not work on iOS Simulator)',
    example: <Throwable />,
  },
  { text: 'We can use a pinch gesture to scale an object.', example: <Scalable /> },
  {
    text: 'These can all be combined to create rich, interactive experiences. The example below is the same as the above, but now it can be turned and dragged as well.',
    example: <Scalable isFree />,
  },
];

/** What fingers can do with things. */
export function GestureExample() {
  const styles = useStyles();
  return (
    <ScrollView>
      {sections.map(({ text, example }) => (
        <Fragment key={text}>
          <Text variant="secondaryBody1" cx={styles.text}>
            {text}
          </Text>
          {example}
          <Divider cx={styles.divider} />
        </Fragment>
      ))}
    </ScrollView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  text: { margin: spacing(2) },
  divider: { marginTop: spacing(2) },
}));
