/** How a list of people ends. */
export const FootType = { Loading: 1, NoMore: 2, Failed: 3, Empty: 4 } as const

export type FootType = (typeof FootType)[keyof typeof FootType]
