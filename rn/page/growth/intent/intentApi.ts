import { readAs, record } from '@/core/record/record'
import { asItCame, listOf, number, text } from '@/core/record/values'
import { answered } from '@/core/request/answered'
import { ktGet, ktPost } from '@/core/request/ktRequest'
import type { IntentRecord } from '@/page/growth/intent/intentOptions'

/** Nobody waits for it: a lost record keeps no member on the screen. */
export const sendConfirmOption = (choice: IntentRecord) =>
  ktPost('/go_growth/external/intent/record_intent_log', choice, undefined, { outlivesPage: true }).catch(
    () => undefined,
  )

const guide = record({ url: text, title: text, desc: text }, 'url')

const guides = record({ data: record({ hr: guide, job: guide, other: guide }) })

/** By what the member has come for. */
export const getModalInfos = async (params = {}) =>
  readAs(guides)(answered(await ktGet('/growth/intent/user/guide', params))).data ?? {}

const shown = {
  student: 'growth/intent/common/show/callback?scenes=growth_new_student_show',
  recall: 'growth/intent/user/recall/has_show',
}

/** Tells the server that the member was asked. */
export const handleShow = (question: keyof typeof shown, params = {}) =>
  ktGet(shown[question], params).catch(() => undefined)

const positions = record({ data: record({ count: number, list: listOf(asItCame<unknown>()) }) })

/** How many positions fit the member. */
export async function getPositionData(params = {}) {
  const { count, list = [] } =
    readAs(positions)(answered(await ktGet('/growth/contact/recommend_jobs', params))).data ?? {}
  return count ?? list.length
}
