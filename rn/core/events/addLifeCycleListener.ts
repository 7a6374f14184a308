import { formatData } from '@/core/events/formatData'
import { KeltoNativeEmitter } from '@/core/host/KeltoNativeEmitter'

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
  KeltoNativeEmitter.addListener('action.to.rn.lifecircle', event => {
    const { data } = formatData(event.data) as { data?: { tag?: string; react_id?: unknown; background?: unknown } }
    if (String(data?.react_id) !== react_id) return

    const tag = tags.find(known => known === data?.tag)
    if (tag) handlers[tag]?.({ background: Boolean(data?.background) })
  })
