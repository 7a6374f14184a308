interface Experience {
  id?: number | string
  /** 1 on the one experience that the card shows. */
  cur?: number | string
}

export interface MemberCard {
  work_exp?: Experience[] | null
  education?: Experience[] | null
}

/** The id of the experience that the member's card shows: a job, or studies. */
export const getCurrentCardExpId = (card?: MemberCard | null) =>
  [...(card?.work_exp ?? []), ...(card?.education ?? [])].find(({ cur }) => Number(cur) === 1)?.id
