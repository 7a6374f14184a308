import { forRun } from '@/core/storage/runMemory'

/** How far each article was read, by its id. */
export const scrollMap = forRun(() => new Map<string, number>())

export const setLastScroll = (fid: number | string, offset: number) => void scrollMap().set(String(fid), offset)
