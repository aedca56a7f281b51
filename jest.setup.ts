import { setUpTests } from 'react-native-reanimated';

// Without the native module the key-value store keeps its values in memory.
jest.mock('react-native-nitro-modules', () => ({}));
setUpTests();
