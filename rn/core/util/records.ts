import { formatData } from '@/core/events/formatData'
import { type Json, readJson } from '@/core/host/Json'

/** What the text holds, with its `data` decoded too when that has come as text. What is broken counts as {}. */
export function parseJsonData(text: string) {
  const value = readJson<unknown>(text, {})
  return typeof value === 'object' ? formatData(value) : value
}

/** What a host answer holds when it is JSON text; anything else is the answer itself. */
export const checkData = <Answer>(answer: Answer | Json<Answer>) =>
  typeof answer === 'string' ? readJson(answer as Json<Answer>, answer as Answer) : answer

/** Takes out of the record what is null or missing. */
export function removeNulls(record: object) {
  for (const [key, value] of Object.entries(record)) {
    if (value === null || value === undefined) Reflect.deleteProperty(record, key)
  }
}
