import { BroadcastChannelNative, sendBroadcastAtChannel } from '@/core/events/sendBroadcastAtChannel'
import { getCacheData, setCacheData } from '@/core/storage/hostStorage'
import { forRun } from '@/core/storage/runMemory'
import { getPublishEntranceApi } from '@/page/content/feed/home/homeRequests'

/** What kind of author the member is, and what the host may say above its publish button. Empty until the server answers. */
const publishIdentity = forRun((): { user_identity?: number | string; user_identity_tips?: string } => ({}))

export async function getPublishEntrance() {
  try {
    const { data } = await getPublishEntranceApi()
    if (data) Object.assign(publishIdentity(), { user_identity: data.type, user_identity_tips: data.tip })
  } catch {
    // What was known of the member still holds.
  }
}

/** All lists that show the guide share it: it comes once in seven days. */
const publish_guide_show_time = 'publish_guide_show_time'
const pause = 7 * 86_400_000

const asked = forRun(() => ({ latest: Promise.resolve() }))

/** Has the host say why to write, to members of the given kinds. Lists that open together ask one after the other. */
export function showGuideTip(kinds: readonly number[]) {
  const run = asked()
  run.latest = run.latest.then(() => showWhenDue(kinds))
  return run.latest
}

async function showWhenDue(kinds: readonly number[]) {
  const { user_identity, user_identity_tips: tips } = publishIdentity()
  if (!tips || !kinds.includes(Number(user_identity))) return
  const shown = Number(await getCacheData(publish_guide_show_time))
  if (shown && Date.now() - shown <= pause) return
  setCacheData(publish_guide_show_time, Date.now())
  sendBroadcastAtChannel(BroadcastChannelNative, 'publish_guide_show_noti_key', tips)
}
