import { ping } from '@/core/tracking/ping'
import { readLicInfo } from '@/page/recruit/readLicInfo'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import type { TalentListFacts } from '@/page/recruit/talent/TalentListContext'

/** Where a card stands in its list. */
export interface CardPlace {
  page?: number
  item_no?: number
  /** False: the records of its card leave out the source of the list. */
  namesSource?: boolean
}

/** What the records of a card have in common. */
export function cardFields(
  talent: TalentItem,
  facts: TalentListFacts,
  { page, item_no, namesSource = true }: CardPlace = {},
) {
  const { pingData, pingScene, position, sid = '', showMatchTags = false, fr = '' } = facts
  const { jd_match_tags = [], sub_major_name, recall_src = '' } = talent
  return {
    ...pingData,
    scene: pingScene,
    u2: talent.uid,
    jid: position?.jid ?? '',
    ejid: position?.ejid ?? '',
    sid,
    page_no: page ?? '',
    page_position: item_no ?? '',
    matchTags: jd_match_tags.join(','),
    showMatchTags,
    hasMatchTags: jd_match_tags.length > 0,
    sub_major_name,
    recall_src,
    ...(namesSource && { fr }),
  }
}

/** The same with the recruiter's seat, once the host has told it. */
export const pingWithSeat = async (name: string, fields: object) => ping(name, { ...fields, ...(await readLicInfo()) })
