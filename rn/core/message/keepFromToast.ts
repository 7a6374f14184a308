import { forRun } from '@/core/storage/runMemory'

const unwanted = forRun(() => new Map<string, number>())

/** Long enough for a failure to reach whoever made the request. */
const travelTime = 300

/**
 * Each caller shows the text of its failed request by itself. This is for a failure that the member must not read: a
 * dialog tells it already, or the page that asked is gone.
 */
export function keepFromToast(text: string) {
  unwanted().set(text, Date.now())
}

export const isKeptFromToast = (text: string) => Math.abs(Date.now() - (unwanted().get(text) ?? 0)) < travelTime
