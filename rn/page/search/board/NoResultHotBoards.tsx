/** The boards where a search has found nothing. */
export const NoResultHotBoards = (_props: { sid?: string }) => null
