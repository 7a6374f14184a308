import { readRoute } from '@/core/config/routeFields'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { getSrcBizScene } from '@/core/navigation/getSrcBizScene'
import { openSchema } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'
import { toQuery } from '@/core/util/query'
import { appendParams } from '@/core/util/urls'
import { getAppUIVersion } from '@/core/variables/uiVersion'
import { clickPing } from '@/page/post/actions/feedPings'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { getCardType } from '@/page/record/feed/getCardType'

const route = record({ tab: text })

interface Opening {
  context?: PageContextValue
  feed?: FeedItem
  /** 1 opens the comment input too. */
  keyboard?: number
}

interface CardOpening extends Opening {
  position?: number
  frm?: string
  /** The caller has sent its own record of the tap. */
  abandonPing?: boolean
}

/** A tap on a card: the item's own target, else its detail page. Callers let a double tap count once. */
export function clickCard({ context, feed, keyboard = 0, position = -1, frm = '', abandonPing }: CardOpening) {
  if (!feed || !context) return
  if (!abandonPing) clickPing({ context, feed, position })

  const { id, config } = feed
  if (!id) return
  const comment_if_need = keyboard ? 1 : undefined
  if (config?.target) {
    const query = toQuery({
      comment_if_need,
      src_biz_scene: getSrcBizScene(context) || undefined,
      frm: frm || undefined,
    })
    const sign = config.target.indexOf('?') > 0 ? '&' : '?'
    openSchema(context, config.target + sign + query, handsItemOver(config.target) ? { feed: withWholeText(feed) } : {})
  } else if (supportDetail({ feed }) && !flag(config?.exclude_detail)) {
    const { tab: extra_tab = '' } = readRoute(context.req, route)
    openSchema(context, appendParams(detailRoute, { id, use_rn: 1, comment_if_need, frm, extra_tab }), { feed })
  }
}

const detailRoute = 'vornkelto://feeddetail'

/** The page behind such a target shows the item at once, before its own reply. */
export const handsItemOver = (target: string) => target.indexOf('use_cache=1') > 0

/** The list may have got a shortened text: the page shows all of it. */
function withWholeText(feed: FeedItem): FeedItem {
  const { style1 } = feed
  return style1?.ori_text ? { ...feed, style1: { ...style1, text: style1.ori_text } } : feed
}

/** Anonymous posts and ads have pages of their own. */
const otherPages = ['style35', 'style44', 'gossip', 'newAdStyle', 'style_ad']

/** Whether an item without a target has a detail page. */
export const supportDetail = ({ feed }: { feed: FeedItem }) => !otherPages.includes(getCardType(feed) ?? '')

/** The older opener. */
export function click({ context, feed, keyboard = 0 }: Opening) {
  if (!feed || !context) return
  const { id, config, extra } = feed
  if (config?.target) {
    openSchema(context, config.target)
    return
  }
  if (canOpenFeedDetailV5(context)) {
    openFeedDetailV5(context, feed, keyboard)
    return
  }

  const theme = extra?.specified_theme_id ?? ''
  if ([0, '0', false].includes(config?.exclude_detail as number))
    openSchema(context, appendParams(detailRoute, { id, specified_theme_id: theme, theme_id: theme }))
  clickPing({ context, feed })
}

/** Apps of the fifth generation have a detail page of their own. */
export const canOpenFeedDetailV5 = ({ auth_info }: PageContextValue) =>
  Boolean(getAppUIVersion(auth_info.version).v5ui && KeltoNative.openFeedDetail)

export const openFeedDetailV5 = ({ react_id }: PageContextValue, feed: FeedItem = {}, keyboard = 0) =>
  KeltoNative.openFeedDetail?.(react_id, toJson(feed), toJson({ keyboard }))
