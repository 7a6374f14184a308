/*
 * Opens the pages for product posts, asks the sale endpoints about them, and deletes such posts.
 * The three requests go through ask, which turns a failed call or a missing reply into an empty
 * object, so callers need no catch but must expect absent fields. Ids are checked before use, and
 * an id that is not above 0 sends no callback and opens no visitor list. Deleting starts with a
 * dialog, then takes one of two ways, depending on whether the post is online.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { showDialog } from '@/core/message/showDialog'
import { openSchema } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { kt_get } from '@/core/request/kt_get'
import { toQuery } from '@/core/util/query'
import { appendParams } from '@/core/util/urls'
import { FRIEND_FEED_NEW_PUB_SCHEMA } from '@/page/content/publish/entrance/friendFeedPublish'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'
import { dropQueuedPost } from '@/page/post/actions/deleteOnlineFeed'
import { FeedActions } from '@/page/post/actions/FeedActions'
import type { FeedItem } from '@/page/record/feed/FeedItem'

export const MEMBER_SALE_FEED_TARGET = publishTargets.MemberSaleTarget
/** That of the friend feed: only the target tells product posts apart. */
export const MEMBER_SALE_FEED_CONTAINER_ID = publishTargets.FRIEND_FEED_NEW_PUB_CONTAINER_ID_NORMAL_FEED

interface PublishOptions {
  react_id?: PageContextValue['react_id']
  target?: string
  container_id?: string
  fr?: string
  title?: string
  text_holder?: string
}

/**
 * Works without arguments as well. A default replaces undefined alone, so an empty title that is
 * passed stays empty in the query.
 */
export const openPublishFeed = ({
  react_id = '',
  target = MEMBER_SALE_FEED_TARGET,
  container_id = MEMBER_SALE_FEED_CONTAINER_ID,
  fr = 'member_sale_utility',
  title = '发布产品动态',
  text_holder = '发布产品动态，高效捕捉销售线索',
}: PublishOptions = {}) =>
  openSchema(react_id, `${FRIEND_FEED_NEW_PUB_SCHEMA}?${toQuery({ target, container_id, fr, title, text_holder })}`)

/** Never fails: then the answer is empty. */
const ask = (name: string, params: object): Promise<Record<string, unknown>> =>
  kt_get<Record<string, unknown>>(`sdk/member/sale_member/${name}`, params, AppConfig.node).then(
    reply => reply ?? {},
    () => ({}),
  )

export const enterpriseConsult = (fr?: string) => ask('enterprise_consultation', { fr })
/**
 * Pages count from 0.
 */
export const getFeedList = (page = 0, count = 10) => ask('get_feed_list', { page, count })

/** Tells the server of a new product post. */
export const addFeedCallback = async (feed_id: FeedItem['id'] = 0, feed_crtime = 0) =>
  Number(feed_id) > 0 ? ask('add_feed_cb', { feed_id, feed_crtime }) : {}

/** Opens who has seen the post. */
export function openFeedVisitor(
  react_id: PageContextValue['react_id'] = '',
  feed_id: FeedItem['id'] = 0,
  fr = 'open_feed_visitor',
) {
  // Number() turns an id such as 'gossip_71001' into NaN, which is not above 0, so nothing opens
  // for it.
  if (Number(feed_id) > 0)
    openSchema(String(react_id), appendParams(`${AppConfig.node}member/feed_visitor/list`, { feed_id, fr }))
}

/** Asks, and deletes the post: on the server, or out of the host's queue. */
export function onDeleteSaleFeed(context: PageContextValue, item: FeedItem = {}) {
  const { id, hash } = item
  // Leaves before the dialog. A string id or an absent one passes, since a post in the queue may
  // be known by its hash alone.
  if (typeof id === 'number' && id <= 0) return
  const remove = async () => {
    // A post that is not online has nothing to delete on the server, so its hash stands in for the
    // id.
    if (!FeedActions.isOnline(item)) {
      if (hash === undefined) return
      FeedActions.sendFeedDeleteBroadcast({ fid: hash })
      dropQueuedPost(context, hash)
    } else if (id !== undefined) {
      try {
        // Awaited before the broadcast: a refused deletion jumps to the catch, and nobody is told
        // that the post is gone.
        await FeedActions.deleteFeed({ context, fid: id, hash })
        FeedActions.sendFeedDeleteBroadcast({ fid: id })
      } catch {
        // The request has shown why, and the post stays.
      }
    }
  }
  showDialog('确认删除吗？', '删除后无法恢复，无法追踪并查看动态访客', [
    { text: '取消' },
    { text: '确定', onPress: remove },
  ])
}

interface Banner {
  type: 'success' | 'sending' | 'failed'
  text: string
}

/**
 * Shared by two statuses below. A status that is not listed gives undefined, so there is no
 * banner.
 */
const sending: Banner = { type: 'sending', text: '正在发布…' }

/** What is said over a post by its `local_task_status`. */
export const STATUS_INFO: Partial<Record<number, Banner>> = {
  1: { type: 'success', text: '产品动态发布成功！通过栖销宝可查看访客' },
  2: sending,
  4: sending,
  8: { type: 'failed', text: '发布失败！请稍后重试' },
}
