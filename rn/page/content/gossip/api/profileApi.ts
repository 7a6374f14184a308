import { KTNet } from '@/core/bridge/KTNet'
import { toJson } from '@/core/host/Json'
import { readAs, record } from '@/core/record/record'
import { flag, listOf, number, text } from '@/core/record/values'
import { answered } from '@/core/request/answered'
import { askWithGossipNews } from '@/page/post/actions/askWithGossipNews'
import { gossip } from '@/page/record/gossip/Gossip'
import type { GossipId } from '@/page/record/gossip/GossipId'
import { gossipProfileHeader } from '@/page/record/gossip/GossipProfileHeader'
import { identityExpItem } from '@/page/record/gossip/IdentityExpItem'

const { ktGet, ktPost } = KTNet
const service = 'go_gossip_zephrin/external/v2/'

/** Whose profile it is: by its `guid`, else by something that they wrote. Without any, the member's own. */
export interface ProfileQuery {
  guid?: string
  empid?: string
  mpid?: GossipId
}

export const getProfileInfo = (params: ProfileQuery) =>
  ktGet(`${service}get_profile_header`, params).then(answered).then(readAs(gossipProfileHeader))

export const getGossipList = (params: ProfileQuery & { page: number; count?: number }) =>
  askWithGossipNews(
    () =>
      ktGet(`${service}get_user_profile_gossips`, { ...params, count: 10 })
        .then(answered)
        .then(readAs(record({ gossips: listOf(gossip), remain: flag }))),
    'gossips',
  )

/** Shows one of the member's posts on their profile. */
export const addProfileGossipApi = (gid: GossipId) => ktGet(`${service}add_profile_gossip`, { gid }).then(answered)
export const delProfileGossipApi = (gid: GossipId) =>
  ktGet(`${service}del_profile_gossip`, { gid }, undefined, { outlivesPage: true }).then(answered)
export const pinGossipToTop = (gid: GossipId) => ktPost(`${service}pin_profile_gossip`, { gid }).then(answered)

/** Of all labels that can be shown, which are. */
export type LabelChoice = { id: GossipId; status: 0 | 1 }[]

interface ProfileChange {
  avatar_url?: string
  introduction?: string
  profession_list?: LabelChoice
  education_list?: LabelChoice
}

const saved = record({
  avatar_result: record({ text }),
  profession_result: record({ status: number, text }),
  education_result: record({ status: number, text }),
})

export function updateProfileInfo({ profession_list, education_list, ...change }: ProfileChange) {
  const lists = {
    ...(profession_list && { profession_list: toJson(profession_list) }),
    ...(education_list && { education_list: toJson(education_list) }),
  }
  return ktPost('gossip/v3/update_community_identity_info', { ...change, ...lists }, undefined, { outlivesPage: true })
    .then(answered)
    .then(readAs(saved))
}

const kinds: Record<string, number> = { work: 1, edu: 2 }

/** The labels that the member may show. Those of studies come in the same field. */
export const getAllProfession = (kind: string, target_uid: string) =>
  ktGet('go_tamsk/external/v2/get_all_profession', { type: kinds[kind], target_uid })
    .then(answered)
    .then(readAs(record({ profession_status: listOf(identityExpItem), profile_target: text })))

/** Whether the member may write to others under the nickname. */
export const getNoteEntry = () =>
  ktGet('member/little_message/show_little_message')
    .then(answered)
    .then(readAs(record({ is_show: flag })))
