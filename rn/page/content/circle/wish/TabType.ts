/**
 * The tabs' keys, kept as literal types by as const.
 */
export const TabType = { Wish: 'wish', Ranking: 'ranking' } as const
