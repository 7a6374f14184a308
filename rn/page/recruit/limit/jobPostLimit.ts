import { AppConfig } from '@/core/config/AppConfig'
import { showDialog } from '@/core/message/showDialog'
import { openWebPage } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { number, text } from '@/core/record/values'
import { appendParams } from '@/core/util/urls'

const membership = record({ mem_st: number, mem_id: number })
type Membership = Shaped<typeof membership>

export const jobLimitNotice = record({
  limited: number,
  show_popup: number,
  limit_type: text,
  popup_title: text,
  title: text,
  popup_sub_title: text,
  sub_title: text,
  deadline_text: text,
  deadline_date: text,
  cancel_text: text,
  confirm_text: text,
  jump_url: text,
  jump_title: text,
  is_mem_pop: text,
  fr: text,
  scene: text,
  user_group: text,
  mem_info: membership,
  memInfo: membership,
  mycard: membership,
  frequency_key: text,
})
/** Why no more positions can be published, or that some will be taken down. */
export interface JobLimitNotice extends Shaped<typeof jobLimitNotice> {}

interface NoticeContext extends Partial<PageContextValue> {
  mem_info?: Membership
  memInfo?: Membership
}

export interface NoticeOptions {
  eventName?: string
  /** The caller's records. Without it nothing is recorded. */
  dot?: (event_name: string, fields: object) => void
  sourcePage?: string
  ejid?: string
  context?: NoticeContext
  memInfo?: Membership
  currentUser?: { mem?: Membership }
  onCancel?: () => void
  onConfirm?: () => void
}

/** Notices of other kinds are told elsewhere. */
const takeDown = 'job_hold'
const postLimit = 'job_post_limit'

/** The notice that open positions will be taken down, which a reply carries or is, if it is to be shown. */
export const getJobHoldNotice = (reply: unknown): JobLimitNotice | undefined => {
  const notice = record({ job_hold_notice: jobLimitNotice })(reply)?.job_hold_notice ?? jobLimitNotice(reply) ?? {}
  const { limited, show_popup, limit_type } = notice
  return limited === 1 && show_popup === 1 && (!limit_type || limit_type === takeDown) ? notice : undefined
}

/** The notice of the publish limit that a reply carries or is, if any. */
export const getJobPostLimit = (reply: unknown = {}): JobLimitNotice | undefined => {
  const notice = record({ [postLimit]: jobLimitNotice })(reply)?.[postLimit] ?? jobLimitNotice(reply)
  return notice?.limited === 1 ? notice : undefined
}

function membershipOf(notice: JobLimitNotice, { memInfo, currentUser, context = {} }: NoticeOptions) {
  const member: { mem_info?: Membership; memInfo?: Membership } = context.auth_info ?? {}
  const known =
    memInfo ?? currentUser?.mem ?? context.mem_info ?? context.memInfo ?? member.mem_info ?? member.memInfo ?? undefined
  const { mem_st = 0, mem_id = 0 } =
    membership(known ?? notice.mem_info ?? notice.memInfo ?? notice.mycard ?? notice) ?? {}
  return { mem_st, mem_id }
}

/** What a notice says, and how it is recorded that it was shown and answered. */
function describe(notice: JobLimitNotice, options: NoticeOptions, usual: { event: string; confirmText: string }) {
  const { scene, user_group, fr, cancel_text, confirm_text } = notice
  const { dot, eventName = usual.event, sourcePage: source_page, ejid } = options
  const known = { scene, user_group, fr, source_page, ejid, ...membershipOf(notice, options) }
  return {
    cancelText: cancel_text || '我再想想',
    confirmText: confirm_text || usual.confirmText,
    note: (step: { action: 0 | 1; area?: 1 | 2 }) => dot?.(eventName, { ...known, ...step }),
  }
}

export const describePostLimit = (notice: JobLimitNotice, options: NoticeOptions = {}) => ({
  title: notice.title || '职位发布受限',
  words: notice.sub_title || '职位发布为招聘会员专属权益，开通招聘会员后可正常发布职位。',
  ...describe(notice, options, { event: 'job_post_limit_pop_app', confirmText: '升级会员' }),
})

function describeTakeDown(notice: JobLimitNotice, options: NoticeOptions) {
  const { popup_title, title, popup_sub_title, sub_title, deadline_text, deadline_date } = notice
  const day = deadline_text || deadline_date || ''
  const usual = `职位发布为招聘会员专属权益，系统将于${day}下线您当前的在招职位，开通招聘会员后可正常保留/发布职位。`
  return {
    title: popup_title || title || '职位下线提醒',
    words: popup_sub_title || sub_title || usual,
    ...describe(notice, options, { event: 'job_close_pop_app', confirmText: '保留我的职位' }),
  }
}

function openMembership({ jump_url, jump_title, is_mem_pop }: JobLimitNotice, fr: string) {
  const address = jump_url || `${AppConfig.node}uh_memlist`
  openWebPage(appendParams(address, { fr, is_mem_pop }), (jump_url && jump_title) || '购买会员')
}

/** Where the membership is sold without which no more can be published. */
export const openJobPostLimitUpgrade = (_page: NoticeContext, notice: JobLimitNotice = {}) =>
  openMembership(notice, postLimit)

function show(
  { title, words, cancelText, confirmText, note }: ReturnType<typeof describePostLimit>,
  { onCancel, onConfirm }: NoticeOptions,
  upgrade: () => void,
) {
  const cancel = () => {
    note({ action: 1, area: 1 })
    onCancel?.()
  }
  const confirm = () => {
    note({ action: 1, area: 2 })
    upgrade()
    onConfirm?.()
  }
  note({ action: 0 })
  showDialog(title, words, [
    { text: cancelText, onPress: cancel },
    { text: confirmText, onPress: confirm },
  ])
  return true
}

/** Says that open positions will be taken down, where the reply tells so. Answers whether it did. */
export function showJobHoldNoticeDialog(reply: unknown = {}, options: NoticeOptions = {}): boolean {
  const notice = getJobHoldNotice(reply)
  if (!notice) return false
  return show(describeTakeDown(notice, options), options, () => openMembership(notice, notice.fr || 'job_hold_pop'))
}

/** The same for the limit of what can be published. */
export function showJobPostLimitDialog(reply: unknown = {}, options: NoticeOptions = {}): boolean {
  const notice = getJobPostLimit(reply)
  if (!notice) return false
  return show(describePostLimit(notice, options), options, () => openMembership(notice, postLimit))
}
