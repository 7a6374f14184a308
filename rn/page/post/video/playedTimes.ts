import { forRun } from '@/core/storage/runMemory'

type Fid = number | string | undefined

const times = forRun(() => new Map<string, number>())

/** How far the video of a post was played, in seconds. A card that comes back goes on there. */
export const playedTimes = {
  get: (fid: Fid) => times().get(String(fid)) ?? 0,
  set: (fid: Fid, seconds: number) => fid !== undefined && times().set(String(fid), seconds),
}
