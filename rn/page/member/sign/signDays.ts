import dayjs from 'dayjs'
import { record } from '@/core/record/record'
import {
  DAILY_LAST_VISIT_DATE_KEY,
  DAILY_VISIT_COUNT_KEY,
  getDailyStorage,
  setDailyStorage,
} from '@/page/member/sign/signInfo'

const today = () => dayjs().format('YYYY-MM-DD')

// Several members may share a phone: each has a value of his own under the key.
const valuesOf = async (key: string) => record({})(await getDailyStorage(key)) ?? {}
const ownValue = async (key: string, u: string) => ((await valuesOf(key)) as Record<string, unknown>)[u]
const keepOwn = async (key: string, u: string, value: unknown) =>
  setDailyStorage(key, { ...(await valuesOf(key)), [u]: value })

/** Whether the member has done today what the key stands for. */
export const isDoneToday = async (key: string, u: string) => (await ownValue(key, u)) === today()
export const markDone = (key: string, u: string) => keepOwn(key, u, today())

/** Counts how often the member has come today. */
export async function countVisit(u: string) {
  const isSameDay = await isDoneToday(DAILY_LAST_VISIT_DATE_KEY, u)
  const before = isSameDay ? Number(await ownValue(DAILY_VISIT_COUNT_KEY, u)) || 0 : 0
  await keepOwn(DAILY_VISIT_COUNT_KEY, u, before + 1)
  if (!isSameDay) await markDone(DAILY_LAST_VISIT_DATE_KEY, u)
}
