import { PortalHost, PortalProvider } from '@gorhom/portal';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { store } from '@/core/store/store';

/** What a form needs around it: `render(<Form />, { wrapper: InApp })`. */
export const InApp = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <PortalProvider>
      {children}
      <PortalHost name="AppModal" />
    </PortalProvider>
  </Provider>
);
