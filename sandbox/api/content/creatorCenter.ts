/*
 * Tells creators how they stand: their level and rights, tasks, counts and reach of their posts,
 * score and application, and what they might write about. The figures are worked out on each
 * request from the creator's record or the member's own posts. Routes that go through `creatorOf`
 * throw for a member without a record, so `/open_content_creator` has to be called before them.
 * Content counts, analysis, activities, topics and the creator status work without one.
 */
import dayjs from 'dayjs'
import { Hono } from 'hono'
import { screenRoute } from '@/core/navigation/screenRoute'
import { creatorRights } from '../../world/creatorRights'
import { creators, newCreator } from '../../world/creators'
import { countLikes } from '../../world/posts/likes'
import { articlePosts } from '../../world/posts/posts'
import { topics } from '../../world/topics'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { rightIconUrl } from '../pictures/urls'
import { ok } from '../reply'
import { creatorOf } from './creatorOf'
import { jobQuestions, ownGossips, ownPosts } from './ownContent'
import { topicRoute } from './topicTag'

/** Where creators see how they stand. */
export const creatorCenter = new Hono<ApiEnv>().basePath('/open/go_gossip_zephrin/external/v2')

creatorCenter.post('/open_content_creator', c => {
  const { world, member } = c.var
  // The check keeps a repeated call from replacing the record, which would lose level, packs and
  // opened rights.
  if (!creators(world).has(member.id)) creators(world).set(member.id, newCreator())
  return ok(c)
})

creatorCenter.get('/creator_center', c => {
  const { level, opened } = creatorOf(c)
  // Inside the callback `level` is the one the right demands and hides the creator's own, which
  // goes out beside the list.
  const rights = creatorRights.map(({ id, name, level }) => ({
    id,
    name,
    unlocked_level: level,
    unlocked_icon: rightIconUrl(id, 'lit'),
    locked_icon: rightIconUrl(id, 'pale'),
    status: opened.has(id) ? 1 : 0,
  }))
  return ok(c, { data: { level, rights } })
})

creatorCenter.get('/creator_center/tasks', c => {
  const { level, spreads } = creatorOf(c)
  // Progress is derived from the creator's record and capped at the total: level 2 gives 4 of 5
  // posts, level 3 would give 6 and shows 5. The deadline is the last day of the current month.
  const task = (id: number, name: string, done: number, total: number, target: string) => ({
    ...{ id, name, done, total, target },
  })
  return ok(c, {
    data: {
      deadline: dayjs().endOf('month').format('M月D'),
      list: [
        task(1, '发布 5 条职场内容', Math.min(5, level * 2), 5, screenRoute('GossipTopicsSquare')),
        task(2, '使用 1 个流量包', Math.min(1, spreads.length), 1, screenRoute('CreatorSpreadFeeds')),
        task(3, '参与 3 个话题', Math.min(3, level), 3, screenRoute('GossipTopicsSquare')),
      ],
    },
  })
})

creatorCenter.get('/creator_center/content_cnt', c => {
  const { world, member } = c.var
  return ok(c, {
    data: [
      { type: 'feed', name: '动态', cnt: ownPosts(world, member).length },
      { type: 'gossip', name: '匿名动态', cnt: ownGossips(world, member).length },
      { type: 'job_qa', name: '职问', cnt: jobQuestions(world, member).length },
      { type: 'article', name: '文章', cnt: articlePosts(world).filter(({ author }) => author === member.id).length },
    ],
  })
})

creatorCenter.get('/creator_center/analysis', c => {
  const { world, member } = c.var
  const own = ownPosts(world, member)
  // Starting from 0 makes the sum of no posts 0; without it `reduce` would throw on an empty list.
  const sum = (numbers: number[]) => numbers.reduce((all, next) => all + next, 0)
  // Views and increments are derived from the likes, not counted: 120 likes give 2760 views, 40 of
  // them new, and 3 new likes.
  const likes = sum(own.map(countLikes))
  return ok(c, {
    data: [
      { name: '浏览', cnt: likes * 23, increment: Math.round(likes / 3) },
      { name: '点赞', cnt: likes, increment: Math.round(likes / 40) },
      { name: '评论', cnt: sum(own.map(({ comments }) => comments.length)), increment: 4 },
      { name: '分享', cnt: sum(own.map(({ crowd }) => crowd.shares)), increment: 0 },
    ],
  })
})

creatorCenter.get('/creator_center/can_quality_creator_apply', c => {
  const { level, application } = creatorOf(c)
  // Applying takes level 2 and no earlier application, whatever became of that one.
  return ok(c, { data: { can_apply: level >= 2 && !application ? 1 : 0, status: application ?? '' } })
})

creatorCenter.get('/creator_center/quality_creator_apply', c => {
  // This writes to the stored record, so `can_apply` is 0 from then on.
  creatorOf(c).application = 'sent'
  return ok(c)
})

creatorCenter.get('/get_user_contribute_score_detail', c => {
  const { score } = creatorOf(c)
  // The shares add up to 1, but each part is rounded by itself: a score of 85 gives 43, 30 and 13,
  // which is 86 together.
  const parts = [
    { name: '发布内容', share: 0.5 },
    { name: '内容获得互动', share: 0.35 },
    { name: '参与话题', share: 0.15 },
  ]
  return ok(c, { data: { score, list: parts.map(({ name, share }) => ({ name, score: Math.round(score * share) })) } })
})

creatorCenter.get('/get_creator_activities', c =>
  ok(c, {
    data: pageOf(c, [
      {
        id: 1,
        title: '转行的第一年',
        desc: '写下来，送一枚限定勋章',
        target: screenRoute('GlobalTopicDetailPage', { id: 22 }),
      },
      {
        id: 2,
        title: '我的办公桌',
        desc: '拍一张现在的样子，不许收拾',
        target: screenRoute('GlobalTopicDetailPage', { id: 7 }),
      },
    ]).items,
  }),
)

/** What creators might write about. */
export const creatorIdeas = new Hono<ApiEnv>().basePath('/open/gossip/v3')

creatorIdeas.get('/hot_global_topic', c => {
  // Topics of a single company and those still in review are not offered. The cut to four comes
  // before paging, so there are never more than four over all pages.
  const open = topics(c.var.world).filter(({ company, isInReview }) => !company && !isInReview)
  return ok(c, {
    data: pageOf(c, open.slice(0, 4)).items.map(topic => ({
      id: topic.id,
      name: topic.name,
      topic_desc: topic.desc,
      schema: topicRoute(topic),
    })),
  })
})

// This asks the map directly rather than through `creatorOf`, so a member who is no creator gets 0
// and not an error.
creatorIdeas.get('/content_creator_status', c =>
  ok(c, { data: { is_creator: creators(c.var.world).has(c.var.member.id) ? 1 : 0 } }),
)
