import { readRecord } from '@/core/events/formatData'
import { record } from '@/core/record/record'
import { listOf, number, text } from '@/core/record/values'

// What the document of an article tells the app, as JSON: {"type": …, "data": …}.

/** A picture was pressed. */
export const IMAGE_PRESS_MESSAGE = 'IMAGE_PRESS_MESSAGE'
/** A link was pressed. */
export const URL_PRESS_MESSAGE = 'URL_PRESS_MESSAGE'
/** How high the document is now. */
export const CONTENT_HEIGHT_MESSAGE = 'CONTENT_HEIGHT_MESSAGE'
/** Words about which somebody has said something were pressed. */
export const QUOTE_PRESS_MESSAGE = 'QUOTE_PRESS_MESSAGE'
/** The reader wants to say something about words that they have marked. */
export const QUOTE_UNDERLINE_MESSAGE = 'QUOTE_UNDERLINE_MESSAGE'
/** So many quotes were found in the text. */
export const QUOTE_SHOWED_MESSAGE = 'QUOTE_SHOWED_MESSAGE'

const data = record({
  height: number,
  count: number,
  url: text,
  /** The words. */
  text,
  index: number,
  images: listOf(record({ url: text, w: number, h: number }, 'url')),
})

const message = record({ type: text, data }, 'type')

/** Anything else that a document may say counts as nothing. */
export const readMessage = (said: string) => {
  const { type, data = {} } = message(readRecord(said)) ?? {}
  return { type, data }
}
