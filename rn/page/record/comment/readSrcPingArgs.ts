import { readJson } from '@/core/host/Json'
import { record } from '@/core/record/record'

const fields = record({})

/** Where the member came from, for the records, as the opening page tells it. Nothing where that cannot be read. */
export const readSrcPingArgs = (told?: string): Record<string, unknown> | undefined =>
  fields(readJson<unknown>(told, undefined))
