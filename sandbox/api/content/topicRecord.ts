/*
 * Turns a stored topic into the two shapes the app shows: a short record for lists and a header
 * for the topic's own page. Both depend on the member looking, since joining, following and owning
 * are worked out for that person on each call. The header holds back nearly everything if the
 * topic is not open to the member, and adds extra parts for the money and campaign kinds.
 */
import dayjs from 'dayjs'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { GlobalTopic } from '@/page/record/topic/GlobalTopic'
import type { GlobalTopicHeaderData } from '@/page/record/topic/GlobalTopicHeaderData'
import { sampleCompanies } from '../../world/companies'
import type { World } from '../../world/createWorld'
import { findCircle, webcidOf } from '../../world/gossip/circles'
import type { Person } from '../../world/people'
import { isOpenTo, postsIn, type Topic, writtenBy } from '../../world/topics'
import { bannerUrl, companyUrl, sceneUrl, signUrl } from '../pictures/urls'
import { topicRoute } from './topicTag'

/**
 * The topic's company is looked up before its general circle, and company decides the screen, icon
 * and type as well. A topic with neither, or with an unknown circle, gets undefined rather than an
 * empty list.
 */
function circlesOf({ company, circle }: Topic) {
  const found = findCircle(company ?? circle?.id)
  if (!found) return undefined
  const { id, title } = found
  const webcid = webcidOf(found)
  const [target, icon] = company
    ? [screenRoute('GossipCircle', { webcid }), companyUrl(company)]
    : [screenRoute('GossipCircle', { general_circle_id: webcid, ecid: webcid }), signUrl('people')]
  return [{ id, name: title, icon, target, circle_type: company ? 5 : 2, eid: String(webcid) }]
}

/** A topic as it stands in lists, seen by the given member. */
export function topicRecord(topic: Topic, world: World, member: Person): GlobalTopic {
  const { id, name, desc, companies = 0, isInReview } = topic
  // The number of companies is set on the topic, not counted from its posts: 3 gives the line of
  // text and the first three sample logos, 0 an empty text and no logos.
  return {
    id,
    name,
    desc,
    schema: topicRoute(topic),
    join_status: writtenBy(world, topic, member.id).length > 0 ? 1 : 0,
    feed_count: postsIn(world, topic).length,
    joined_users: companies > 0 ? `来自 ${companies} 家公司的人在聊` : '',
    company_logos: sampleCompanies.slice(0, companies).map(({ id }) => companyUrl(id)),
    review_status: isInReview ? '审核中' : '',
    circles: circlesOf(topic),
  }
}

const daysBack = (days: number) => dayjs().subtract(days, 'day').format('YYYY-MM-DD')
/**
 * One limit serves the filter, the sentence shown and the word_count_limit sent to the app, so the
 * three cannot drift apart.
 */
const least = 30

/** What stands above the posts of a topic. */
export function topicHeader(topic: Topic, world: World, member: Person): GlobalTopicHeaderData {
  const { id, name, desc, kind, pinned, company, by, isHosted, isInvited, followers, summary } = topic
  const known = { id, d_id: id, topic_name: name, kind, circles: circlesOf(topic) }
  // Returning here keeps the description, counts, pins and summary from members outside the
  // company; only id, name, kind and circles go out with the notice.
  if (!isOpenTo(topic, member))
    return { ...known, tag_company_circle_view_desc: '这个话题只对本公司的同事开放，认证在职后可见' }

  const isOwn = by === member.id
  // Only posts long enough for the campaign count, so one of 29 characters adds no day to the card
  // below.
  const written = writtenBy(world, topic, member.id).filter(post => post.text.length >= least)
  // Fields meant for the creator become undefined for others. The parts for a kind are spread in
  // only when it matches. A campaign's punch card has the last three days before today in any
  // case, followed by the day of each long enough post.
  return {
    ...known,
    topic_desc: desc,
    feed_count: postsIn(world, topic).length,
    top_gids: pinned.filter(({ isGossip }) => isGossip).map(({ id }) => id),
    circle_type: company ? 5 : 0,
    is_followed: followers.has(member.id) ? 1 : 0,
    owner: isOwn ? { invited: isInvited ? 1 : 0 } : undefined,
    host_info: { mine: isOwn && Boolean(isHosted) },
    pub_config: id === 21 ? { type: 'job_qa' } : {},
    ai_summary: summary?.map(text => ({ text })),
    topic_analysis_target: isOwn ? `https://web.kelto.example/n/content/topic-analysis/${id}` : undefined,
    ...(kind === 'money' && {
      head_pic: sceneUrl('market', id),
      head_pic_target: 'https://web.kelto.example/n/content/bonus',
      explicit_text: '写下你的故事，十位作者各得一百元',
    }),
    ...(kind === 'campaign' && {
      head_pic: sceneUrl('notes', id),
      banner: [
        {
          url: bannerUrl('dusk', '连续写二十一天', '每天一句，看看会发生什么'),
          target: 'https://web.kelto.example/n/content/notes',
        },
      ],
      explicit_text: `每天一条，不少于 ${least} 字，连续二十一天`,
      inner_text: '今天记下了什么？',
      punch_card_activity_info: { word_count_limit: least },
      user_punch_card_info: {
        punch_card_dates: [...[3, 2, 1].map(daysBack), ...written.map(({ at }) => dayjs(at).format('YYYY-MM-DD'))],
      },
    }),
  }
}
