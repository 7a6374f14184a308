/** How the home of a company records: it adds the company, the way here and the tab on which it was opened. */
export type CompanyPing = (event: string, fields?: object) => void
