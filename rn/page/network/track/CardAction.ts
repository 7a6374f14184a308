/** What was done with a person's card, as the records tell it. */
export const CardAction = {
  show: 0,
  toDetail: 1,
  addFriendClick: 2,
  addFriendSuccess: 3,
  lock: 4,
  chat: 5,
  fc: 6,
  workLock: 7,
} as const

export type CardAction = (typeof CardAction)[keyof typeof CardAction]
