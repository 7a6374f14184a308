/*
 * Shows the dialogs that a circle puts before its members and records that the circle was shown.
 * Most functions take the page, whose route says where the member came from and whose component
 * tells a circle in a tab from one on a page of its own. The reminders lead on to
 * `openVerificationGuide`, which can also be called directly; the medal dialogs open a screen of
 * their own.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { readRoute } from '@/core/config/routeFields'
import { showDialog } from '@/core/message/showDialog'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { preTrack } from '@/core/tracking/preTrack'
import { trackEvent } from '@/core/tracking/trackEvent'
import { appendParams } from '@/core/util/urls'
import type { CompanyCircleFeedsReply, MedalWindow } from '@/page/record/circle/CompanyCircleFeedsReply'

const route = record({ webcid: text, from: text, fr: text })

type Page = Pick<PageContextValue, 'req' | 'react_id'>

/**
 * The order matters: `showRemindModal` takes the last of several buttons for the one that acts.
 */
const renew: [string, string] = ['稍后再说', '更新认证']

/** What members are told of their experience in the circle, by the number that the server gives it. */
const reminders: Record<number, { title: string; message: string; buttons: string[] }> = {
  2: {
    title: '现在更新经历，可保留同事圈权限',
    message:
      '为确保圈子内容的真实性和员工之间的有效沟通，栖栖将在近期进行认证身份治理，如您的工作已变更，请及时更新认证信息。',
    buttons: renew,
  },
  3: {
    title: '您的经历需要重新认证',
    message:
      '系统检测到您当前经历存在异常，请更新认证信息。为确保同事圈内容真实性，在您再次认证前，将仅保留同事圈只读权限。',
    buttons: renew,
  },
  4: {
    title: '欢迎加入同事圈',
    message: '经系统评估，你已激活免认证进圈特权\n（更换工作经历后，特权自动失效）',
    buttons: ['我知道了'],
  },
}

const prefixes: Record<string, string> = { GossipCircle: 'gossip_circle', CompanyCircle: 'company_circle' }

/**
 * A page whose component is not in `prefixes` records nothing, though its dialog is shown all the
 * same.
 */
function trackReminder(page: Page, event: string, fields: object) {
  const prefix = prefixes[page.req.component]
  const { webcid } = readRoute(page.req, route)
  if (prefix) preTrack(page as PageContextValue, `${prefix}.remind_popup.${event}`, { ...fields, webcid })
}

/**
 * No number counts as 0. As only 2, 3 and 4 have a text, 0, 1 and unknown numbers show and record
 * nothing.
 */
export function showRemindModal(page: Page, circle_popup_id?: number) {
  const reminder = reminders[circle_popup_id ?? 0]
  if (!reminder) return
  trackReminder(page, 'popup_panel.show', { circle_popup_id })
  const { title, message, buttons } = reminder
  const last = buttons.length - 1
  const onPress = (index: number) => () => {
    // With two buttons `last` is 1: the first tap option is recorded as type 0, the second as type
    // 1. Reminder 4 has one button, so its index 0 is the last and is recorded as type 1 too.
    trackReminder(page, 'popup_button.click', { circle_popup_id, type: index === last ? 1 : 0 })
    // `last > 0` keeps the single button of reminder 4 from opening the guide, although it is also
    // the last one.
    if (last > 0 && index === last) openVerificationGuide(page)
  }
  showDialog(
    title,
    message,
    buttons.map((text, index) => ({ text, onPress: onPress(index) })),
  )
}

/** Where a member proves to work where they say. */
export function openVerificationGuide({ req, react_id }: Page) {
  // In the tab the source is fixed; elsewhere it is `from`, or `fr` when that is empty. With
  // neither, `srcPage` is left out of the address altogether.
  const { from, fr } = readRoute(req, route)
  const srcPage = req.component === 'CompanyCircle' ? 'circle_tab' : from || fr
  const query = { expType: 'work', from: 'gossip_circle', fromchain: 'gossip_circle', ...(srcPage && { srcPage }) }
  openSchema(react_id, appendParams(`${AppConfig.node}contact/auth_guide`, query))
}

interface ShownCircle extends CompanyCircleFeedsReply {
  /** What has brought it: "refresh". */
  scene?: string
}

/** One number of where the member stands, for the record: not verified is 1. */
const standingOf = ({ circle_status, circle_judge }: ShownCircle) => circle_status || (circle_judge ? 1 : 0)

export function trackCompanyCircleShow(circle: ShownCircle, page: Page) {
  const { selected_webcid: circle_id, is_current_company, circle_judge, scene, visibility, operation_type } = circle
  // Only a known "no" counts as elsewhere; an undefined `is_current_company` is treated like the
  // current one.
  const isElsewhere = is_current_company !== undefined && !is_current_company
  // This scale differs from `standingOf`: with `circle_judge` set and no `circle_status`, that one
  // gives 1 and this one 2. With neither set they give 0 and 1.
  const verified = circle_judge ? 2 : 1
  preTrack(page as PageContextValue, 'gossip_circle_show', {
    circle_type: 1,
    page_config: page.req.component === 'GossipCircle' ? 'second_page' : 'tab_page',
    circle_id,
    circle_status: standingOf(circle),
    verify_status: isElsewhere ? 0 : verified,
    is_current_company_circle: is_current_company,
    fr: readRoute(page.req, route).fr ?? '',
    scene,
    visibility,
    operation_type,
  })
}

export function showMedalDialog(react_id: string, medal: MedalWindow) {
  // Nothing else closes it.
  const { title, desc = '', button_text = '我知道了', button_target } = medal
  trackEvent('company_circle.notification.show')
  const onPress = () => {
    trackEvent('company_circle.notification.click')
    // Without a target the tap is recorded and nothing is opened.
    if (button_target) openSchema(react_id, button_target)
  }
  showDialog(title || '恭喜获得徽章', desc, [{ text: button_text, onPress }])
}

/** A member who has found friends in the circle is invited to say who they are after work. */
export function askForSoulmate(page: Pick<PageContextValue, 'react_id'>, { title, desc = '' }: MedalWindow) {
  // Empty strings fall back to the usual words as well, since `||` is used and not a default
  // alone.
  showDialog(title || '在圈子里找到聊得来的人', desc || '说说下班以后的你，认识更多合拍的同事。', [
    { text: '以后再说' },
    { text: '去看看', onPress: () => openSchema(page.react_id, screenRoute('SoulmatePage')) },
  ])
}
