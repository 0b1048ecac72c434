import { ApolloLink } from '@apollo/client/link';
import { Observable, switchMap } from 'rxjs';
import { afterPaint } from '@/platform/screen/afterPaint';

const paint = new Observable<void>((observer) =>
  afterPaint(() => {
    observer.next();
    observer.complete();
  }),
);

/**
 * Making a request takes a slow phone longer than a frame. One that is made while a screen opens or a list moves
 * lets the screen be drawn first, if its caller says so.
 */
export const afterPaintLink = new ApolloLink((operation, forward) =>
  operation.getContext().afterPaint ? paint.pipe(switchMap(() => forward(operation))) : forward(operation),
);
