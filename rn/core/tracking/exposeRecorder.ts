import { type Json, readJson } from '@/core/host/Json'
import { forRun } from '@/core/storage/runMemory'

interface Shown {
  /** Posts of other kinds bring an `exposeId`, since their ids may be those of another item. */
  feed: { id?: string | number; exposeId?: string }
  scene?: string
}

/** By scene and id, when each item was shown last. */
type ExposeInfos = Record<string, Record<string, number>>

const memory = forRun(() => ({ listeners: 0, infos: {} as ExposeInfos }))

/** Every list page calls this when it comes, and the other when it goes. In between, what is shown is remembered. */
export function registerExposeListener() {
  memory().listeners += 1
}

export function unregisterExposeListener() {
  memory().listeners = Math.max(0, memory().listeners - 1)
}

/** An item was shown. The next request for a list tells the server. */
export function recordExposeInfo({ feed, scene = '' }: Shown) {
  const { listeners, infos } = memory()
  const id = feed.exposeId ?? feed.id
  if (listeners === 0 || id === undefined) return
  infos[scene] = { ...infos[scene], [id]: Date.now() }
}

/** What was shown since the last list that came. */
export function getRNExposeInfos() {
  const { infos } = memory()
  return Object.keys(infos).length > 0 ? infos : undefined
}

/** A list has come: drops what its request told. What was shown meanwhile waits for the next. */
export function clearExposeInfos(sent: Json<ExposeInfos>) {
  const told = readJson<ExposeInfos>(sent, {})
  const left: ExposeInfos = {}
  for (const [scene, items] of Object.entries(memory().infos)) {
    const untold = Object.entries(items).filter(([id, time]) => told[scene]?.[id] !== time)
    if (untold.length > 0) left[scene] = Object.fromEntries(untold)
  }
  memory().infos = left
}
