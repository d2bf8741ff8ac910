/*
 * Checks which fault findNumberFault reports for a document type and number, by the id of its
 * message; undefined means that the number is accepted.
 */
import { findNumberFault } from './number-rules';

test.each([
  ['01', '11010519491231002X', undefined],
  ['01', '11010519491231002x', 'identityWrong'],
  ['01', '110105194912310021', 'identityWrong'],
  ['05', '8100001990010100', 'exactLength'],
  ['03', 'E81204476', undefined],
  ['03', 'E81204476000', 'maxLength'],
  ['09', 'ABC1234567890123', 'length15or18'],
  ['02', '12345', 'lengthBetween'],
])('a document of type %s with the number %s: %s', (type, number, fault) => {
  expect(findNumberFault(type, number)?.words.id).toBe(fault && `flights.document.${fault}`);
});
