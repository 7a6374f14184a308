/** Tells a member over the results what the membership has found. */
export const MemberBenefitBanner = (_props: { totalContacts: number }) => null
