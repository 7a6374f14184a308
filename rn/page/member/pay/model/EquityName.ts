/** What the rights are called that are sold in packs, by their kind. */
export const EquityName: Partial<Record<string, string>> = {
  addfr: '加好友',
  uh: '极速联系',
  dc: '立即沟通',
}
