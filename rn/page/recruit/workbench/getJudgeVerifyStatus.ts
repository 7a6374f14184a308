import { Platform } from 'react-native'
import type { PageContextValue } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { parse_json } from '@/core/request/readReply'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

/** How far the verification as a recruiter is. */
export const JUDGE_STATUS = { JUDGED: 'judged', JUDGING: 'judging', JUDGE: 'judge' } as const
export type JudgeStatus = (typeof JUDGE_STATUS)[keyof typeof JUDGE_STATUS]

const readStatus = readAs(record({ verified: number, v_judged: number, enterprise_st: number }))

/** Nothing when the request fails. Where the server says nothing of it, nobody is kept from publishing. */
export async function getJudgeVerifyStatus({ auth_info }: Pick<PageContextValue, 'auth_info'>) {
  const appid = Platform.OS === 'ios' ? 4 : 3
  const params = { version: auth_info.version, appid }
  const reply = await workbenchGet('contact/get_verify_status', params, { read: parse_json }).catch(() => undefined)
  if (!reply) return undefined
  const { verified, v_judged = 0, enterprise_st } = readStatus(reply)
  if (!reply.result || (verified === 1 && v_judged === 1 && enterprise_st === 1)) return JUDGE_STATUS.JUDGED
  return v_judged === 2 || v_judged === 3 ? JUDGE_STATUS.JUDGING : JUDGE_STATUS.JUDGE
}
