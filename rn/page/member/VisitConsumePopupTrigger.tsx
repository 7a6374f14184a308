/** Opens the sheet about unlocks, where the server says that it is due. */
export const VisitConsumePopupTrigger = () => null
