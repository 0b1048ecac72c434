import { shallowEqual } from 'react-redux';
import { useAppSelector } from '../store';
import { getAdEventGatewayHeaders } from './getAdEventGatewayHeaders';

/** For queries that a component keeps up: they are asked again once the headers have changed. */
export const useAdEventGatewayHeaders = () => useAppSelector(getAdEventGatewayHeaders, shallowEqual);
