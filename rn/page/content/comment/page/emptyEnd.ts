/** The end of a list without rows: what it says stands in the middle of the room that is left. */
export const emptyEnd = { flexGrow: 1, justifyContent: 'center' } as const
