/** The host's tabs lie over the end of a list. */
export const aboveTabs = { marginBottom: 80 }
