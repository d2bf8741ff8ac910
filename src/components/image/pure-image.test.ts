import { toSource } from './pure-image';

it.each([
  [
    { uri: '//cdn.korvana.test/a.png', width: 8 },
    { uri: 'https://cdn.korvana.test/a.png', width: 8 },
  ],
  [{ uri: 'http://cdn.korvana.test/a.png' }, { uri: 'http://cdn.korvana.test/a.png' }],
  [{ uri: '' }, undefined],
  [7, 7],
])('converts %j to %j', (source, drawn) => expect(toSource(source)).toEqual(drawn));
