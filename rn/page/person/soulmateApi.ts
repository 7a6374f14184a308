import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { serverPaths } from '@/page/person/data/serverPaths'
import { type FeedItem, feedItem } from '@/page/record/feed/FeedItem'

const latestPosts = record({ feeds: listOf(feedItem) })
const isPlainPost = ({ style1 }: FeedItem) => Boolean(style1 && !style1.quote_card && !style1.is_job_qa)

/** The latest posts of a member, as far as they stand on a card. A failure counts as none. */
export async function fetchLatestPosts(query: object): Promise<FeedItem[]> {
  const latest = { only_realname_status: 1, no_interact_feed: 1, page: 0, before_id: 0, ...query }
  const { feeds = [] } = await kel_get('feed/v5/user', latest).then(
    readAs(latestPosts),
    (): { feeds?: FeedItem[] } => ({}),
  )
  return feeds.slice(0, 2).filter(isPlainPost)
}

const guides = record({ res: record({ soulmate_guide_description: text }) })

/** The words above the cards. */
export async function getSoulmateDescGuide(query: object = {}) {
  const flags = 'soulmate_guide_description'
  const { res } = await kel_get('sdk/profile/get_lumet_flags', { ...query, flags }, AppConfig.node).then(readAs(guides))
  return { data: res?.[flags] }
}

const interestTag = record({ id, tag_name: text, selected: flag }, 'id', 'tag_name')

/** Something that a member likes, has lived through or is like. */
export interface InterestTag extends Shaped<typeof interestTag> {}

export const interestTags = listOf(interestTag)

const tagsByKind = record({ 1: interestTags, 2: interestTags, 3: interestTags })

/** By kind: 1 interests, 2 special experiences, 3 traits. */
export const getInterestTags = (query: { tag_types: number | string }) =>
  kel_get(serverPaths.soulmateTags, query, AppConfig.node).then(readAs(record({ data: tagsByKind })))

const soulmateInfo = record({ description: text, interest_tags: interestTags, is_rec: number, avatar: text })

/** What a member tells those who may become friends. */
export interface SoulmateInfo extends Shaped<typeof soulmateInfo> {}

export const getUserInfo = () =>
  kel_get(serverPaths.soulmateInfo, undefined, AppConfig.node).then(readAs(record({ data: soulmateInfo })))

interface SoulmateChange {
  description: string
  /** Ids, joined by commas. */
  tag_ids: string
  is_rec: number
  fr: string
}

export const saveUserInfo = (change: SoulmateChange) =>
  kel_post<{ msg?: string }>(serverPaths.saveSoulmateInfo, change, AppConfig.node, { outlivesPage: true })

/** Has an uploaded picture reviewed. */
export const checkUserAvatar = (picture: { fid?: number | string }) =>
  kel_get(serverPaths.checkSoulmateAvatar, picture, AppConfig.node)
