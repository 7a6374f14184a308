import { askHost, inTime, readHostJson } from '@/core/host/askHost'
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
export function getMyInfo<Member extends object>() {
  const { getMyInfo: ask } = KeltoNative
  return readHostJson<[], object>({}, ask && (answer => ask((_error, text) => answer(text)))) as Promise<
    Partial<Member>
  >
}
