import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { getCacheData, setCacheData } from '@/core/storage/hostStorage'
import type { PubSetting } from '@/page/content/publish/setting/pubSetting'

// What lasts from one post to the next, for each member.

type KeptPubSetting = Pick<PubSetting, 'cmty_identity' | 'user_watermark'>

const settingKey = (member: string) => `pub_setting_key_${member}`
const identityKey = (member: string) => `cmtyIdentity_${member}`

export const usualPubSetting: KeptPubSetting = { cmty_identity: 1, user_watermark: 0 }

const kept = record({ cmty_identity: number, user_watermark: number })

export async function readPubSetting(member: string): Promise<KeptPubSetting> {
  const { cmty_identity, user_watermark } = kept(await getCacheData(settingKey(member))) ?? {}
  if (cmty_identity !== undefined || user_watermark !== undefined) {
    return { cmty_identity: cmty_identity ?? 1, user_watermark: user_watermark ?? 0 }
  }
  // The switch of the identity is stored at once, the others when the page goes.
  const identity = await getCacheData<{ show?: unknown }>(identityKey(member))
  const show = identity?.show
  return { ...usualPubSetting, cmty_identity: typeof show === 'number' ? show : 1 }
}

/** The rest belongs to one post. */
export const keepPubSetting = (member: string, setting: PubSetting) =>
  setCacheData(settingKey(member), { ...setting, comment_support_type: 0, pub_declaration: 0 })

export const keepIdentity = (member: string, show: number) => setCacheData(identityKey(member), { show })
