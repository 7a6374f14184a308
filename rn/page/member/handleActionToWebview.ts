import { readRecord } from '@/core/events/formatData'
import type { Json } from '@/core/host/Json'

/** What a host event carries. Its inner `data` stays a text: core's `formatData` reads that too. */
export const handleActionToWebview = ({ data }: { data?: Json<unknown> } = {}) =>
  readRecord(data) as { action?: string; data?: Json<unknown> }
