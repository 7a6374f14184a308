/** The mark at a count: a dot, or how many are new. Below 0 the server asks for a dot. */
export const countMark = (key: string, badge: number, newcnt: number) => ({
  showDot: newcnt < 0 || (key === 'ca_visitor' ? badge < 0 : badge !== 0),
  badgeNumber: key === 'ca_visitor' && badge > 0 ? badge : newcnt,
})
