import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { store } from '@/core/store/store';
import { WithModals } from '@/testing/WithModals';

/** What a form needs around it: `render(<Form />, { wrapper: InApp })`. */
export const InApp = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <WithModals>{children}</WithModals>
  </Provider>
);
