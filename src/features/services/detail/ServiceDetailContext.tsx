import { createContext, type PropsWithChildren, useContext } from 'react';
import type { ServiceSource } from '../ServiceSource';
import type { Service } from '../tile/Service';

interface ServiceDetail {
  service: Service;
  source: ServiceSource;
}

const ServiceDetailContext = createContext<ServiceDetail | null>(null);

/** The service on show, for all parts of its page. */
export const ServiceDetailProvider = ({ service, source, children }: PropsWithChildren<ServiceDetail>) => (
  <ServiceDetailContext value={{ service, source }}>{children}</ServiceDetailContext>
);

export function useServiceDetailContext(): ServiceDetail {
  const detail = useContext(ServiceDetailContext);
  if (!detail) throw new Error('useServiceDetailContext needs a ServiceDetailProvider above it');
  return detail;
}
