import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { toastThrottle } from '@/core/message/toast'
import { kel_get } from '@/core/request/kel_get'
import { useTapOnce } from '@/core/util/useTapOnce'
import { HotListTipsBar } from '@/page/content/feed/home/HotListTipsBar'
import type { HotListTips } from '@/page/content/feed/home/homeRequests'

interface TipsStore {
  hotListTips?: HotListTips
  getHotListTips: () => unknown
  /** Without it the tips stay. */
  closeListTips?: () => void
}

interface Props {
  store: TipsStore
  /** The list is another one from now on. */
  onRefresh: () => void
}

const { Place } = makeParts(() => ({ Place: view({ marginHorizontal: 12, marginBottom: 12 }) }))

/** The tips above a feed. They come after the list, which is not drawn again for them. */
export const HomeTips = observer(function HomeTips({ store, onRefresh }: Props) {
  const { hotListTips: tips } = store
  const accept = useTapOnce(async () => {
    if (!tips?.button?.api) return
    try {
      await kel_get(tips.button.api)
    } catch {
      return
    }
    toastThrottle('开启成功')
    store.getHotListTips()
    if (tips.refresh) onRefresh()
  })
  if (!tips?.text) return null
  return (
    <Place>
      <HotListTipsBar info={tips} onPressBtn={accept} onPressClose={store.closeListTips} />
    </Place>
  )
})
