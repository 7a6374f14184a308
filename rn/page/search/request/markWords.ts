import { plainRunText } from '@/components/richText/markup/plainRunText'
import { highlight } from '@/core/util/highlight'

type Words = readonly string[] | undefined

/** A name, a position, a company: whatever a member wrote there, nothing but the words becomes markup. */
export const markPlain = (text: string | undefined, words: Words, openTag?: string) =>
  text && highlight(plainRunText(text), words, openTag)

/** Texts of posts, which hold marks already, as a list shows them. */
export const markTexts = (texts: readonly (string | undefined)[], words: Words) =>
  new Map(texts.flatMap(text => (text ? [[text, highlight(text, words)] as const] : [])))
