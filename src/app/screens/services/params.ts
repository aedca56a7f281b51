import type { ServiceProcess, ServiceRequest } from '@/network/records/processes';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    CACBUOCKHAIBAO: ServiceRequestParams;
  }
}

type ServiceRequestParams = {
  /** The request as the opener knows it; its id is enough. */
  banGhiDon: Partial<ServiceRequest> & Pick<ServiceRequest, '_id'>;
  /** The service, when the request doesn't bring its own copy. */
  data?: ServiceProcess;
  /** The tabs that lie below; the requests show once a step was sent. */
  onIndexChange?: (index: number) => void;
  /** Called once a step was sent, or when the request has come further than the opener knows. */
  refreshLichSu?: () => void;
};
