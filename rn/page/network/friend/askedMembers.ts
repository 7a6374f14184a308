import { forRun } from '@/core/storage/runMemory'

/** Whom the member has asked since the app started: cards that come back into view know it. */
export const askedMembers = forRun(() => new Set<string>())
