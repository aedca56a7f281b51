/*
 * Renders a modal whose content throws, between two nested error boundaries, and checks which of
 * them shows its screen.
 */
import { render, screen } from '@testing-library/react-native';

import { Text } from '@/platform/kit/Text';
import { WithModals } from '@/testing/WithModals';

import { ErrorBoundary } from '../screen/ErrorBoundary';
import { ModalCustome } from './ModalCustome';

jest.mock('@/network/crashReport', () => ({ reportCrash: jest.fn() }));

function Broken(): never {
  throw new Error('no such grade');
}

it('fails with its own screen, not with the app', () => {
  // React logs errors even when a boundary catches them; the mock keeps that out of the test's
  // output.
  jest.spyOn(console, 'error').mockImplementation();
  render(
    <ErrorBoundary renderFailure={() => <Text>Ứng dụng lỗi</Text>}>
      <WithModals>
        <ErrorBoundary renderFailure={() => <Text>Trang lỗi</Text>}>
          <ModalCustome isVisible closeButton={jest.fn()}>
            <Broken />
          </ModalCustome>
        </ErrorBoundary>
      </WithModals>
    </ErrorBoundary>,
  );
  // The boundary around the modal's caller has to catch the error, not the one around
  // `WithModals`.
  expect(screen.getByText('Trang lỗi')).toBeTruthy();
});
