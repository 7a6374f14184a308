import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { getCacheData, setCacheData } from '@/core/storage/hostStorage'
import { DEFAULT_MEMBER_INFO, type MemberCard, readMemberCard } from '@/page/member/memberCard'

/** For callers who name them: the card of the me tab, by an older path. */
export const DEFAULT_SIGN_INFO = DEFAULT_MEMBER_INFO
export const fetchSignInfo = (): Promise<MemberCard> => kel_get('/member/my_tab_sec_card').then(readMemberCard)

const usual = '影响力+0.1'

/** What the server says to somebody who has just signed in. Never fails. */
export const fetchNotifyText = () =>
  kel_get('/n/platform/api/member/rank-sign-tip', null, AppConfig.node)
    .then(readAs(record({ tip: text })))
    .then(({ tip = usual }) => tip)
    .catch(() => usual)

export const DAILY_SIGN_IN_KEY = 'new16_daily_sign_in_key'
export const DAILY_SIGN_IN_NOTIFY_KEY = 'new16_daily_sign_in_notify_key'
export const DAILY_VISIT_COUNT_KEY = 'new16_daily_visit_count_key'
export const DAILY_LAST_VISIT_DATE_KEY = 'new16_last_visit_date_key'

/** An empty value is not written: nothing stored reads the same. */
export function setDailyStorage(key: string, value: unknown) {
  if (value) setCacheData(key, value)
}

export const getDailyStorage = async <Value>(key: string) => (await getCacheData<Value>(key)) || null
