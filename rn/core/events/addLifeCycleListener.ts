import { addBroadcastListener } from '@/core/events/addBroadcastListener'
import { formatData, readRecord } from '@/core/events/formatData'
import { isSameId } from '@/core/util/isSameId'

type Handler = (event: { background: boolean }) => void

interface LifeCycleHandlers {
  react_id: string
  onHostResume?: Handler
  onHostPause?: Handler
  onHostDestroy?: Handler
  onHostStillAppear?: Handler
}

const tags = ['onHostResume', 'onHostPause', 'onHostDestroy', 'onHostStillAppear'] as const

/** Tells a page when it leaves or returns to the front; `background` is true when the whole app did. */
export const addLifeCycleListener = ({ react_id, ...handlers }: LifeCycleHandlers) =>
  addBroadcastListener(event => {
    const data = readRecord(formatData(event.data).data)
    if (!isSameId(data.react_id, react_id)) return

    const tag = tags.find(known => known === data.tag)
    if (tag) handlers[tag]?.({ background: Boolean(data.background) })
  }, 'action.to.rn.lifecircle')
