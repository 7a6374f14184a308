import { logV2 } from '@/core/tracking/pingUrls'
import {
  getBigCompanyEntryType,
  hasBigCompanyDirectHireTag,
  hasBigCompanyExposureEntryTag,
  openBigCompanyDirectHireListPage,
  openBigCompanyExposureListPage,
} from '@/page/content/gossip/intern/bigCompanyEntry'
import type { Gossip } from '@/page/record/gossip/Gossip'

/** By what the records of such a post name it. */
export const programmeFields = ({ id, special_post_info: special }: Gossip) => ({
  post_id: Number(id ?? 0),
  company_id: special?.target_circle_cid ?? 0,
})

/** The resume under a post, if it has one. */
export const resumeOf = ({ special_post_info: special }: Gossip) =>
  special?.has_attach_resume === true ? special.attach_resume : undefined

export function openExposedPosts(gossip: Gossip, react_id = '') {
  logV2('', 'company_circle.intern_card.click', { post_id: programmeFields(gossip).post_id })
  openBigCompanyExposureListPage(react_id, { targetCircleCid: gossip.special_post_info?.target_circle_cid })
}

/** Posts by which interns and companies find each other open a list of their kind. Answers whether this is one. */
export function openProgramme(gossip: Gossip, react_id = '') {
  const type = getBigCompanyEntryType(gossip)
  if (type === 'expose') openExposedPosts(gossip, react_id)
  if (type === 'recruit') {
    logV2('', 'internship_circle.direct_recruit.post.click', { ...programmeFields(gossip), type: 'header' })
    openBigCompanyDirectHireListPage(react_id)
  }
  return type !== undefined
}

export function recordProgrammeShow(gossip: Gossip, permission?: unknown) {
  if (hasBigCompanyExposureEntryTag(gossip)) {
    const type = resumeOf(gossip) ? 1 : 0
    logV2('', 'company_circle.intern_card.show', { permission: String(permission ?? ''), type })
  } else if (hasBigCompanyDirectHireTag(gossip))
    logV2('', 'internship_circle.direct_recruit.post.show', programmeFields(gossip))
}
