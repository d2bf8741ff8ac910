// Checks the accessibility of the screen that each test ends with. Registered before Testing Library loads, which unmounts
// the screen in an `afterEach` of its own.
afterEach(() => {
  const { findAccessibilityFaults } = require('./accessibility-faults');
  expect(findAccessibilityFaults()).toEqual([]);
});
