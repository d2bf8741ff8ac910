import { translate } from '@/i18n/intl';

/**
 * The documents that a ticket can be booked with. `sent` is the code that the flight search knows for them.
 */
export const getIdTypes = () =>
  [
    { value: 'NI', sent: 'NI', label: translate('trips.bag.id.card', '身份证') },
    { value: 'PP', sent: 'PP', label: translate('trips.bag.id.passport', '护照') },
    { value: 'PP1', sent: 'PP', label: translate('trips.bag.id.officer', '军官证') },
    { value: 'PP2', sent: 'PP', label: translate('trips.bag.id.sergeant', '士官证') },
    { value: 'PP3', sent: 'PP', label: translate('trips.bag.id.pass', '港澳台通行证') },
    { value: 'NI1', sent: 'NI', label: translate('trips.bag.id.residence', '港澳台居民居住证') },
    { value: 'UU', sent: 'UU', label: translate('trips.bag.id.other', '其他（特殊身份证、无法识别证件）') },
  ] as const;

export type IdType = ReturnType<typeof getIdTypes>[number]['value'];
