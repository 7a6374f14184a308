import { jobCirclePaths } from '@/page/content/circle/job/jobCirclePaths'
import { circlePublishTarget, publishTargets } from '@/page/content/publish/queue/publishTargets'

export interface Author {
  name: string
  avatar?: string
  username_type: number
}

interface Written {
  text: string
  /** The text of the template on which it was written. */
  template: string
  pictures: string[]
  /** Those that are chosen. */
  topics?: object[]
}

const realName = 6

/** Posts for a feed are cards at once. */
const feedTargets: string[] = [
  publishTargets.MainPublishTarget,
  publishTargets.TemplatePublishTarget,
  publishTargets.FRIEND_FEED_NEW_PUB_TARGET_NORMAL_FEED,
  publishTargets.FRIEND_FEED_NEW_PUB_TARGET_QA,
  publishTargets.MemberSaleTarget,
  jobCirclePaths.publishTarget,
]

/** Nobody writes there under the real name. */
const anonymousTargets: string[] = [
  publishTargets.GossipPublishTarget,
  publishTargets.AiTrendPublishTarget,
  publishTargets.AlumniCirclePublishTarget,
  publishTargets.TopicPublishTarget,
  circlePublishTarget,
]

const containers: [container: string, targets: string[]][] = [
  [publishTargets.MainPublishContainer, [publishTargets.MainPublishTarget]],
  [publishTargets.GossipPublishContainer, [publishTargets.GossipPublishTarget]],
  [publishTargets.MainTemplatePublishContainer, [publishTargets.TemplatePublishTarget]],
  [
    publishTargets.ContentPublishContainer,
    [publishTargets.ContentPublishTarget, publishTargets.InternalJobTarget, publishTargets.AIFeedPublishTarget],
  ],
]

export const containerOf = (target: string) => containers.find(([, targets]) => targets.includes(target))?.[0]

/** The names under which a member may post there: the real one first, where it can be chosen. */
export function authorsFor(target: string, { name = '', avatar }: { name?: string; avatar?: string }): Author[] {
  const own = { name, avatar, username_type: realName }
  const aliases = [
    { name: '匿名同事', username_type: 1 },
    { name: '夜里改稿的水獭', username_type: 4 },
  ]
  if (anonymousTargets.includes(target)) return aliases
  return feedTargets.includes(target) && target !== publishTargets.TemplatePublishTarget ? [own] : [own, ...aliases]
}

export const isRealName = ({ username_type }: Author) => username_type === realName

/** A post as it stands in the queue. What goes to no feed stands there as it was composed. */
export function contentOf(target: string, author: Author, { text, template, pictures, topics }: Written) {
  const { name, avatar, username_type } = author
  const imgs = pictures.map(url => ({ url, turl: url }))
  const template_data = template ? { text: template } : undefined
  const isFeed = feedTargets.includes(target)

  if (isFeed && isRealName(author)) {
    const header = { title: name, icon: avatar, avatar_card: { avatar: { icon_url: avatar } } }
    const config = { my_feed: 1, can_delete: 1, show_action_bar: 1 }
    return { config, style1: { text, header, imgs }, template_data }
  }
  if (isFeed || target === publishTargets.GossipPublishTarget || target === circlePublishTarget)
    return { text, pics: imgs, topics, author_info: { name, username_type }, username_type, template_data }
  const pub_username = { display_name: name, avatar, username_type }
  return { post_data: { copy_text: text, imgs, pub_username, pub_extra: { post_topics: topics } } }
}
