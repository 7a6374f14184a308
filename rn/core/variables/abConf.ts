import { currentPage } from '@/core/page/currentPage'
import { getData, saveData } from '@/core/storage/hostStorage'
import { forRun } from '@/core/storage/runMemory'
import { getVariables } from '@/core/variables/getVariables'

const defaults = { home_feed_list_style_6_new: '0', company_feed_list_style_6: '0' }

type ABConf = Partial<Awaited<ReturnType<typeof getVariables<typeof defaults>>>>

const memory = forRun(() => ({ isStarted: false, isRead: false, conf: {} as ABConf }))

/**
 * The style of the feed lists. Each run takes the values that the run before has saved, so that no list changes its
 * look while it is seen; fresh ones count at once only if nobody has read any.
 */
export async function initABConf() {
  const state = memory()
  if (state.isStarted) return state.conf
  state.isStarted = true

  const { auth_info } = currentPage
  const key = `feed_rn_ab_key_${auth_info.u}`
  getVariables(defaults, auth_info).then(fresh => {
    // One start without a connection must not change the style of the next.
    if (!fresh.isCatchError) saveData(key, fresh)
    if (!state.isRead) state.conf = fresh.isCatchError ? { ...defaults, ...state.conf } : fresh
  })

  const saved = await getData<ABConf>(key)
  if (saved) state.conf = saved
  return state.conf
}

export function getABConf() {
  const state = memory()
  if (state.isStarted) state.isRead = true
  return state.conf
}
