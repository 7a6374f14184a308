import { createContext, use } from 'react'

/** Texts as a list wants them shown, with the words of a search marked, by the texts as they came. */
export type MarkedTexts = ReadonlyMap<string, string>

const none: MarkedTexts = new Map()

/** The records of posts stay as they came: they go on to the pages that a tap opens, where nothing is marked. */
export const MarkedTextsContext = createContext(none)

type Words = Partial<Record<'title' | 'text' | 'desc', string>>

/** What is written, as the list around it shows it. */
export function useMarkedTexts<Post extends Words>(post: Post): Post {
  const marked = use(MarkedTextsContext)
  if (marked.size === 0) return post
  const { title = '', text = '', desc = '' } = post
  const words = { title: marked.get(title), text: marked.get(text), desc: marked.get(desc) }
  const found = Object.entries(words).filter(([, word]) => word !== undefined)
  return found.length > 0 ? { ...post, ...Object.fromEntries(found) } : post
}
