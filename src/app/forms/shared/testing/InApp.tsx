import { ThemeProvider } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { store } from '@/core/store/store';
import { MyAppTheme } from '@/core/theme/navigationTheme';
import { WithModals } from '@/testing/WithModals';

/** What a form needs around it: `render(<Form />, { wrapper: InApp })`. */
export const InApp = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <ThemeProvider value={MyAppTheme.default}>
      <WithModals>{children}</WithModals>
    </ThemeProvider>
  </Provider>
);
