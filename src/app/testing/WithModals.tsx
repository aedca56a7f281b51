import { PortalHost, PortalProvider } from '@gorhom/portal';
import type { ReactNode } from 'react';

/** Where modals and lists of choices are drawn: `render(<Field />, { wrapper: WithModals })`. */
export const WithModals = ({ children }: { children?: ReactNode }) => (
  <PortalProvider>
    {children}
    <PortalHost name="AppModal" />
  </PortalProvider>
);
