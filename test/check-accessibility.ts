let findFaults: () => string[];
// Before a test can reset the modules.
beforeAll(() => {
  findFaults = require('./accessibility-faults').findAccessibilityFaults;
});

// Checks the accessibility of the screen that each test ends with. Registered before Testing Library loads, which unmounts
// the screen in an `afterEach` of its own.
afterEach(() => {
  expect(findFaults()).toEqual([]);
});
