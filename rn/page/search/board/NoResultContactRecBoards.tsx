/** The boards, and people whom the member could know, where a search has found nobody. */
export const NoResultContactRecBoards = (_props: { sid?: string }) => null
