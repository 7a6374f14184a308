/*
 * Holds the words, sign and action of each sheet a circle can show, and builds the verification
 * guide from what the server sent. Four kinds are used just as they stand in the table. For
 * authGuide, the entry in the table is only the fallback that authGuideOf fills in from.
 */
import type { IconKind } from '@/components/icon/iconPictures'
import { openSchema } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { openVerificationGuide } from '@/page/content/circle/publish/circlePrompts'
import { offerPush } from '@/page/post/actions/offerPush'

/**
 * circleSheets is a Record over this union, so a new kind does not compile until it has a sheet.
 */
export type CircleModalKind = 'unverified' | 'freeVerify' | 'freeAuthTip' | 'authGuide' | 'pushGuide'

interface CircleSheet {
  sign: IconKind
  title: string
  words: string
  /**
   * Both button texts may be left out, as freeAuthTip does; the choice is then up to the sheet
   * component.
   */
  okText?: string
  cancelText?: string
  onOk?: (page: PageContextValue) => void
}

/** What a member is told in a circle, or asked. */
export const circleSheets: Record<CircleModalKind, CircleSheet> = {
  unverified: {
    sign: 'lock',
    title: '认证后，和同事聊起来',
    words: '你现在可以先看看大家在说什么。认证工作经历以后，就能发帖、评论和点赞。',
    okText: '去认证',
    cancelText: '先看看',
    onOk: openVerificationGuide,
  },
  freeVerify: {
    sign: 'face',
    title: '免认证体验同事圈',
    words: '我们先为你打开了圈子的门。认证工作经历以后，体验到期也不用离开。',
    okText: '去认证',
    cancelText: '先逛逛',
    onOk: openVerificationGuide,
  },
  freeAuthTip: {
    sign: 'tick',
    title: '你已获得免认证特权',
    words: '不用提交材料，就能和同事一起聊天。更换工作经历后，特权会自动失效。',
  },
  authGuide: {
    sign: 'building',
    title: '更新你的工作经历',
    words: '让同事知道你还在这里，圈子的权限也会一直保留。',
    okText: '去认证',
    cancelText: '以后再说',
    onOk: openVerificationGuide,
  },
  pushGuide: {
    sign: 'bell',
    title: '同事回复你时，第一时间知道',
    words: '打开通知，不错过圈子里和你有关的消息。',
    okText: '打开通知',
    cancelText: '以后再说',
    // Wrapped so that the page handed to onOk is not passed on; offerPush gets only the name of
    // the place that asks.
    onOk: () => offerPush('company_circle'),
  },
}

const ownWords = record({ title: text, desc: text, button_text: text, target: text })

/** The guide in the words of the server, who sends a record or the words alone. */
export function authGuideOf(tip: unknown): CircleSheet {
  const usual = circleSheets.authGuide
  // Plain words become the desc, so they replace the explanation and leave the usual title. A tip
  // that yields no record falls to an empty object, and the usual sheet appears unchanged.
  const { title, desc, button_text, target } = (typeof tip === 'string' ? { desc: tip } : ownWords(tip)) ?? {}
  // Each field falls back by itself, and an empty text counts as missing. A tip of { title:
  // '还在这里吗？' } changes the title and keeps the usual words, button and action.
  return {
    ...usual,
    title: title || usual.title,
    words: desc || usual.words,
    okText: button_text || usual.okText,
    onOk: target ? ({ react_id }) => openSchema(react_id, target) : usual.onOk,
  }
}
