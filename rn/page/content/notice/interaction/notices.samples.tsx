/*
 * Lists sample props for the notice components, each under a label that names the state it shows.
 * The small builders `notice`, `like` and `entry` fill in the usual fields, so a sample spells out
 * only what sets it apart.
 */
import { people } from '@/components/sample/people'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { NoticeEntryBlock } from '@/page/content/notice/community/NoticeEntryBlock'
import { ITEM_CONFIGS, type NoticeKindConfig } from '@/page/content/notice/community/noticeKinds'
import { CompactNoticeCard } from '@/page/content/notice/interaction/CompactNoticeCard'
import { FollowContentNoticeItem } from '@/page/content/notice/interaction/FollowContentNoticeItem'
import type { InteractionNotice } from '@/page/content/notice/interaction/InteractionNotice'
import { InteractionNoticeItem } from '@/page/content/notice/interaction/InteractionNoticeItem'

const { elite, vip, nobody, longName, faceless } = people
const picture = '/api/pictures/post/51101/1.svg'
const target = 'vornkelto://rct?component=FeedDetailPage&id=51101'
const content = { text: '傍晚六点零一分，整个办公室都在等第一个站起来的人。今天是我。' }
const cmt = { text: '我是第二个，谢谢你。', user: { username: vip.name } }
/**
 * Seven characters repeated twenty times make 140, enough to show how long words are cut. The one
 * image has no fields at all.
 */
const long = { text: '同楼层的你好。'.repeat(20), images: [{}], user: { username: longName.name } }

/**
 * The given fields come last and replace a default whole: a `content` with only a picture loses
 * the default text, as nothing is merged deeper.
 */
const notice = (fields: InteractionNotice): InteractionNotice => ({
  ...{ id: 1, item_type: 1, users: [vip], content, time_str: '3分钟前', target },
  ...fields,
})
/**
 * Two layers of defaults: `like({ item_type: 10, cmt })` turns type 2 into 10, keeps the picture
 * as content, and takes id, users and time from `notice`.
 */
const like = (fields: InteractionNotice) => ({
  listType: 'like' as const,
  item: notice({ item_type: 2, content: { pic: picture }, ...fields }),
})

/**
 * `entry('2', 1288)` takes the settings under key '2' and sets both counts to 1288. The cast hides
 * a missing key, which would spread nothing and raise no error.
 */
const entry = (kind: string, new_cnt: number) => ({
  ...(ITEM_CONFIGS[kind] as NoticeKindConfig),
  ...{ notice_type: Number(kind), new_cnt, original_new_cnt: new_cnt },
})
const press = () => {}

export default [
  samplesOf(InteractionNoticeItem, {
    评论: { item: notice({ cmt, is_new: true }), onReplyPress: press },
    回复: { item: notice({ cmt, replied_cmt: { text: '今天是我。不用谢。', user: { username: elite.name } } }) },
    很长: { item: notice({ users: [longName, vip], user_cnt: 1288, cmt: long, replied_cmt: long }) },
    帖子里提到: { item: notice({ item_type: 14 }) },
    嘴替: like({ like_type: 1, users: [vip, elite, nobody], user_cnt: 12, is_new: true }),
    赞了评论: like({ item_type: 10, cmt }),
    没有头像: like({ users: [faceless] }),
    另一种底色: { item: notice({ cmt }), bgColor: 'rgba(255, 170, 0, 0.1)' },
    什么都没有: { item: {} },
  }),
  samplesOf(FollowContentNoticeItem, {
    新评论: { item: notice({ users: [vip, elite], new_cmts: 4 }) },
    没有数: { item: notice({}) },
  }),
  samplesOf(CompactNoticeCard, { 评论: { item: notice({ cmt, replied_cmt: cmt }) }, 点赞: like({}) }),
  samplesOf(NoticeEntryBlock, {
    有新通知: { entry: entry('1', 3), onPress: press },
    很多: { entry: entry('2', 1288), onPress: press },
    没有新通知: { entry: entry('17', 0), onPress: press, isLast: true },
  }),
] satisfies Samples[]
