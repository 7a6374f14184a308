import { askHost, inTime } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { currentPage } from '@/core/page/currentPage'
import { getJson, saveJson } from '@/core/storage/hostStorage'

// Small marks of the signed-in member, such as how often a prompt was put off.

const ofMember = (key: string) => `${key}_${currentPage.auth_info.u ?? ''}`

/** How often the member put off completing the profile, and when that was last asked for. */
export const AAFSPC = 'AAFSPC'
export const AAFSPL = 'AAFSPL'

/** Whether the host can say what was marked. All others take a host that cannot for one without marks. */
export const canRead = async (key: string) => (await inTime(askHost(KeltoNative.getJson, ofMember(key)))) !== undefined

/** 0 when nothing was counted. */
export const getNumber = async (key: string) => Number(await getJson(ofMember(key))) || 0

export const increment = async (key: string) => saveJson(ofMember(key), (await getNumber(key)) + 1)

/** Nothing when no date was set. */
export async function getDate(key: string) {
  const time = await getNumber(key)
  return time ? new Date(time) : undefined
}

export const setDate = (key: string, date = new Date()) => saveJson(ofMember(key), date.getTime())

export const readBooleanByUser = async (key: string, fallback: boolean, answer: (value: boolean) => void) =>
  answer((await getJson<boolean>(ofMember(key))) ?? fallback)

export const writeBooleanByUser = (key: string, value: boolean) => saveJson(ofMember(key), value)
