import { createStyle } from '@/utils/theme';

/** Shared by both flight detail pages. */
export const flightDetailStyles = createStyle({
  page: { backgroundColor: '$white' },
  pageHeader: { backgroundColor: '$white' },
  detailWrapper: {
    flex: 1,
    borderTopLeftRadius: 18,
    borderTopRightRadius: 18,
    backgroundColor: '$colorBackground',
    overflow: 'hidden',
  },

  headerTitle: { text: 'heading' },
  headerIcon: { verticalAlign: 'middle' },

  detailHeader: {
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 12,
    borderTopLeftRadius: 18,
    borderTopRightRadius: 18,
    backgroundColor: '$colorBackground',
  },
  /** Summary of the new flight when a ticket is changed. */
  changeHeader: { backgroundColor: '$white' },
  time: { text: 'note' },
  detailTimeContainer: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, marginTop: 12 },
  startPlaceContainer: { flex: 1 },
  endPlaceContainer: { flex: 1, alignItems: 'flex-end' },
  detailFlightTime: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  flightTime: { text: 'display' },
  moreDays: { text: 'tiny', marginLeft: 2, color: '$primaryColorRed' },
  flightCity: { text: 'body' },
  flightPlace: { text: 'note', lineHeight: 16 },
  toTheRight: { textAlign: 'right' },
  path: { width: 104 },
  detailFlightType: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginTop: 12 },
  itemFlightType: { text: 'note' },
  typeDivide: { text: 'small', marginHorizontal: 6, color: '$colorBtnBorder' },

  detailContentWrapper: { flex: 1 },
  plusTicketContainer: { paddingHorizontal: 12, paddingTop: 12, paddingBottom: 24 },
  /** Fills the list's padding. */
  listFooter: { marginHorizontal: -12 },
  underButton: { paddingBottom: 130 },
  plusTicketItem: { marginBottom: 10 },
  /** Placeholder for the fares that render later. */
  nextFare: { height: 136, borderRadius: 12, backgroundColor: '$white', opacity: 0.6 },
  noFares: { paddingVertical: 24 },

  onPriceBtn: { position: 'absolute', right: 0, bottom: 90 },
  linear: {
    justifyContent: 'center',
    height: 32,
    paddingHorizontal: 14,
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 16,
  },
  onPriceBtnText: { text: 'small', fontWeight: '600', color: '$white' },
});
