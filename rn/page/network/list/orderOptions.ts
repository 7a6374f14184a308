/** By what lists of people are ordered. The empty key is the server's own order. */
export const ORDER_OPTIONS = ['', 'active', 'pass_rate', 'reply_rate', 'career_level'] as const

export type OrderOption = (typeof ORDER_OPTIONS)[number]
