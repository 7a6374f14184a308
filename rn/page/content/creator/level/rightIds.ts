/** Rights that are more than a text. */
export const rightIds = {
  trafficPacks: 1,
  anonymousTickets: 11,
  referral: 12,
}
