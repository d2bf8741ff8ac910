import AsyncStorage from '@react-native-async-storage/async-storage';

// The whole tree of a screen says less than the text that wasn't found in it.
process.env.DEBUG_PRINT_LIMIT = '0';

// Navigators finish their transitions by timers of their own, after what a test waits for.
const { error } = console;
console.error = (...parts: unknown[]) => {
  if (!String(parts[0]).includes('not wrapped in act')) error(...parts);
};

// What a developer reads while the app runs.
console.log = () => {};

beforeEach(() => AsyncStorage.clear());
