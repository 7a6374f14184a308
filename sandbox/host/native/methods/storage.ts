/*
 * Serves the app's key-value calls from the host's one storage, where a prefix keeps texts apart
 * from JSON records, so the same key can be used in both. Settings, experiments and the member's
 * own record are answered beside them from other sources.
 */
import { toJson } from '@/core/host/Json'
import type { StorageMethods } from '@/core/host/methods/StorageMethods'
import { commentNames } from '../commentNames'
import type { HostParts } from '../HostParts'
import { ownRecord } from '../ownRecord'
import { configRecords, experiments } from '../records'

export function storageMethods(host: HostParts): StorageMethods {
  const { storage, member, switches } = host
  // One lasting store of texts, and one of records.
  const textOf = (key: string) => `text:${key}`
  const recordOf = (key: string) => `record:${key}`
  // A saved text wins over what commentNames gives, even when it is empty, as ?? passes over null
  // and undefined only. A key known to neither is answered with an empty text, not with null.
  const read: StorageMethods['getJson'] = (key, answer) =>
    answer(storage.getItem(textOf(key)) ?? commentNames(key, member) ?? '')
  const write: StorageMethods['saveJson'] = (key, text) => storage.setItem(textOf(key), text)

  const me = ownRecord(host)

  return {
    getJson: read,
    getCache: read,
    getCacheData: read,
    saveJson: write,
    putCache: write,
    setCacheData: write,
    // Everything is at hand at any time.
    addPreloadCacheKey() {},

    getData(key, answer) {
      // A saved empty string is stored as two quotes, so it still counts as present.
      const text = storage.getItem(recordOf(key))
      if (text) answer(null, JSON.parse(text))
      else answer('EmptyData', undefined)
    },
    saveData: (key, record) => storage.setItem(recordOf(key), JSON.stringify(record)),
    delData: key => storage.removeItem(recordOf(key)),

    getConfigData: (name, answer) => {
      // Read from the switches at each call, and placed last in the spread so that it wins over a
      // record of the same name.
      const job_config = { data: { job_company_tab_ab: Number(switches.job_company_tab_ab) } }
      answer(toJson({ ...configRecords, job_config }[name] ?? {}))
    },
    getABTest: (key, fallback, answer) => answer(experiments[key] ?? fallback),
    getMyInfo: answer => answer(null, toJson(me.read())),
    updateMyInfo: me.replace,
    getSubscriptionGroups: answer =>
      answer(toJson([{ subscription_group_id: 'membership', eligible: !member.mem_info }])),
  }
}
