import { forRun } from '@/core/storage/runMemory'

/**
 * The page from which the member last went to another one, as the host names it. Every open page hears it: one that has
 * just been opened may be too late.
 */
export const pageLeft = forRun(() => ({ name: '' }))
