import { askHost, askHostJson } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'

/** A configuration record that the host keeps. Its values stand in `data`. */
export const getGlobalConfig = <Data>(name: string) =>
  askHostJson({}, KeltoNative.getConfigData, name) as Promise<{ data?: Data }>

/** The value of an experiment, as the host gives it. */
export async function getABTest(name: string, fallback?: unknown) {
  const { getABTest: ask } = KeltoNative
  return ask ? askHost(ask, name, fallback).catch(() => fallback) : fallback
}

/** The host's copy of the signed-in member. */
export function getMyInfo<Member extends object>() {
  const { getMyInfo: ask } = KeltoNative
  return askHostJson<[], object>({}, ask && (answer => ask((_error, text) => answer(text)))) as Promise<Partial<Member>>
}
