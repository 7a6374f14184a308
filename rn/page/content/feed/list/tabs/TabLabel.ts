/** The kinds of tab that a company's circle has, as the server numbers them. */
export const TabLabel = {
  CurrentCompanyLabel: 0,
  TopicLabel: 1,
  FormerCompanyLabel: 2,
  InternalReferralLabel: 3,
  StockLabel: 4,
  AdDerivativesLabel: 5,
  AdGamesLabel: 6,
  ScoringSubjectLabel: 7,
  CombinationCompanyLabel: 8,
  VirovezaLabel: 9,
} as const
