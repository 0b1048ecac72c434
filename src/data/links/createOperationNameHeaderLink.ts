import { ApolloLink } from '@apollo/client/link';
import { OPERATION_NAME_HEADER } from '@/config/headers/names';
import { overlayHeaders } from './overlayHeaders';

export const createOperationNameHeaderLink = () =>
  new ApolloLink((operation, forward) => {
    const { operationName } = operation;
    if (operationName) {
      operation.setContext(({ headers }) => ({
        headers: overlayHeaders(headers, { [OPERATION_NAME_HEADER]: operationName }),
      }));
    }
    return forward(operation);
  });
