/** Cuts the text of a decimal number after so many places, without rounding: "3.149" with 2 gives "3.14". */
export function getAppointNum(text: string, places: number) {
  const [whole = '', decimals] = text.split('.');
  return places > 0 && decimals ? `${whole}.${decimals.slice(0, places)}` : whole;
}
