import { askHost, askHostAll, inTime, readAnswer, readHostJson } from '@/core/host/askHost'
import type { Json } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'

/** A configuration record that the host keeps. Its values stand in `data`. */
export const getGlobalConfig = <Data>(name: string) =>
  readHostJson({}, KeltoNative.getConfigData, name) as Promise<{ data?: Data }>

/** The value of an experiment, as the host gives it. */
export async function getABTest(name: string, fallback?: unknown) {
  const value = await inTime(askHost(KeltoNative.getABTest, name, fallback))
  return value === undefined ? fallback : value
}

/** The host's copy of the signed-in member. */
export async function getMyInfo<Member extends object>(): Promise<Partial<Member>> {
  const [, text] = (await inTime(askHostAll(KeltoNative.getMyInfo))) ?? []
  return readAnswer<Partial<Member>>(text as Json<Partial<Member>>, {})
}
