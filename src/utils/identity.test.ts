import {
  encodePhone,
  flightInfoTransform,
  formatAirportName,
  getAgeFromIdCard,
  hideCertificate,
  hideNameKeyword,
  hidePhone,
  maskName,
  mobileWithSecret,
  nickNameWithSecret,
  normalizeDocumentNumber,
  passengerInfoTransform,
  validateIDCard,
} from './identity';

it.each([
  ['11010519491231002X', true],
  ['11010519491231002x', false],
  ['110105194912310021', false],
  ['110105194912310', false],
  ['11010519491231002X0', false],
  ['11010518491231002X', false],
  ['440524188001010014', false],
])('checks the identity number %s: %p', (number, isValid) => {
  expect(validateIDCard(number)).toBe(isValid);
});

it('increases the age on the birthday', () => {
  const ageOn = (year: number, month: number, day: number) => {
    jest.useFakeTimers({ now: new Date(year, month - 1, day, 12) });
    return getAgeFromIdCard('110105200803150000');
  };
  expect([ageOn(2026, 3, 14), ageOn(2026, 3, 15), ageOn(2026, 12, 1)]).toEqual([17, 18, 18]);
  jest.useRealTimers();
});

it.each([
  [hideCertificate('11010519491231002X', 'NI'), '110105**********2X'],
  [hideCertificate('11010519491231002X', '01'), '110105**********2X'],
  [hideCertificate('E1234567', 'P'), 'E1****67'],
  [hideCertificate('12345'), '12*45'],
  [hideCertificate('1234'), '1**4'],
  [hideCertificate('123'), '1*3'],
  [hideCertificate('12'), '1*'],
  [hideCertificate('1'), '*'],
  [hideCertificate(undefined, 'NI'), undefined],
  [hideNameKeyword('王芳'), '王*'],
  [hideNameKeyword('王小芳'), '王*芳'],
  [hideNameKeyword('𠮷田小芳子'), '𠮷**芳子'],
  [hideNameKeyword('王'), ''],
  [maskName('𠮷田芳'), '𠮷**'],
  [nickNameWithSecret('𠮷田芳'), '𠮷***'],
  [hidePhone('13812345678'), '138****5678'],
  [hidePhone(''), ''],
  [mobileWithSecret('+86 13812345678'), '+86 138****5678'],
  [encodePhone('13812345678'), '*******5678'],
  [encodePhone(13812345678), ''],
  [formatAirportName('北京首都国际机场'), '北京首都'],
  [formatAirportName('上海虹桥机场T2'), '上海虹桥机场T2'],
])('masks and shortens: %p', (shown, expected) => {
  expect(shown).toBe(expected);
});

it('converts a saved passenger for the booking', () => {
  const passenger: Parameters<typeof passengerInfoTransform>[0] = {
    id: 7,
    passengerType: 'ADT',
    mobile: '13812345678',
    lastName: 'WANG',
    firstName: 'FANG',
    certificateType: '03',
    hxCertificateType: 'P',
    certificateNo: 'E1234567',
    certificateValidDate: '2030-01-01',
    country: { countryCode: 'CN', countryNameCn: '中国' },
    gender: 'FEMALE',
    birthday: '1990-02-03',
    isBeneficiary: 'ONESELF',
    anclProducts: [{ productType: 'XL' }],
  };
  expect(passengerInfoTransform(passenger)).toEqual({
    passengerId: 7,
    type: 'ADT',
    phoneNumber: '13812345678',
    surname: 'WANG',
    givenName: 'FANG',
    documentInfo: {
      docID: 'E1234567',
      docType: 'P',
      issueCountry: 'CN',
      issueLocation: '中国',
      expireDate: '2030-01-01',
    },
    gender: 'F',
    birthDate: '1990-02-03',
    self: true,
    anclProducts: [{ productType: 'XL' }],
  });
});

it('books a passenger without a Chinese name under the Latin one', () => {
  const claire = { lastName: '', lastNameEN: 'MARTIN', firstNameEN: 'CLAIRE' };
  expect(passengerInfoTransform(claire)).toMatchObject({ surname: 'MARTIN', givenName: 'CLAIRE' });
  expect(passengerInfoTransform({ ...claire, lastName: '马', firstName: '可蕾' })).toMatchObject({
    surname: '马',
    givenName: '可蕾',
  });
});

it('converts a flight for the insurer', () => {
  expect(
    flightInfoTransform({
      flightNo: 'KV123',
      orgAirport: { airportCode: 'PEK', airportName: '首都' },
      dstAirport: { airportCode: 'SHA', airportName: '虹桥' },
      departDate: '2026-10-21',
      departTime: '23:10',
      arrivalDate: '2026-10-22',
      arrivalTime: '01:20',
    }),
  ).toEqual({
    flightNo: 'KV123',
    depCode: 'PEK',
    depName: '首都',
    depDate: '2026-10-21',
    depTime: '23:10',
    dstCode: 'SHA',
    dstName: '虹桥',
    dstDate: '2026-10-22',
    dstTime: '01:20',
  });
});

test('normalizes a typed document number', () => {
  expect(normalizeDocumentNumber(' 110105 19491231 002x')).toBe('11010519491231002X');
});
