import { Fragment, type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { Divider } from '@/kit/core/Divider';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { InScrollView } from './InScrollView';
import { Pan3D } from './Pan3D';
import { Scalable } from './Scalable';
import { Throwable } from './Throwable';

const sections: readonly { text: string; renderExample: (page: InScrollView) => ReactNode }[] = [
  {
    text: 'A pan gesture tells how far the finger has moved. Kept in an animated value, that tilts the panel below.',
    renderExample: (page) => <Pan3D {...page} />,
  },
  {
    text: 'A combination of a pan gesture and a decay modifier can make an easily throwable object. (Note: the decay effect does not work on iOS Simulator)',
    renderExample: (page) => <Throwable {...page} />,
  },
  { text: 'We can use a pinch gesture to scale an object.', renderExample: (page) => <Scalable {...page} /> },
  {
    text: 'These can all be combined to create rich, interactive experiences. The example below is the same as the above, but now it can be turned and dragged as well.',
    renderExample: (page) => <Scalable {...page} isFree />,
  },
];

const READ_ON = 'The documentation of React Native Gesture Handler tells what else gestures can do.';

/** What fingers can do with things. */
export function GestureExample() {
  const styles = useStyles();
  const [scrolling] = useState(() => Gesture.Native());
  return (
    <GestureDetector gesture={scrolling}>
      <ScrollView>
        {sections.map(({ text, renderExample }) => (
          <Fragment key={text}>
            <Text variant="secondaryBody1" cx={styles.text}>
              {text}
            </Text>
            {renderExample({ scrolling })}
            <Divider cx={styles.divider} />
          </Fragment>
        ))}
        <Text variant="secondaryBody1" cx={styles.text}>
          {READ_ON}
        </Text>
      </ScrollView>
    </GestureDetector>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  text: { margin: spacing(2) },
  divider: { marginTop: spacing(2) },
}));
