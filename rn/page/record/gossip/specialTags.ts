/** What the server calls a post by which interns and big companies find each other. */
export const specialTags = {
  /** Of an intern, shown to the people of a company. */
  entry: 'big_company_exposure_entry',
  /** The same post among interns: it is shown in the circle of a company too. */
  exposed: 'big_company_exposure',
  /** A company looks for interns. */
  recruit: 'big_company_direct_hire',
} as const
