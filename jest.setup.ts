import { configure } from '@testing-library/react-native';
import { AppState, NativeModules } from 'react-native';
import { setUpTests } from 'react-native-reanimated';

// Without the native module the key-value store keeps its values in memory.
jest.mock('react-native-nitro-modules', () => ({}));
// Screens can then be drawn alone: their window has no notch.
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
// The phone is online.
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'));
// The app is in front.
AppState.currentState = 'active';
// An iPhone asks where files come from.
NativeModules.AlertManager = {
  alertWithArgs({ buttons = [] }: { buttons?: object[] }, answer: (place: number) => void) {
    const place = buttons.findIndex((button) => Object.values(button).includes('Tệp'));
    if (place >= 0) answer(place);
  },
};
setUpTests();
// Answers come from a real server, and a busy machine takes its time.
configure({ asyncUtilTimeout: 10_000 });
