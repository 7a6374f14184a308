import { findRuns } from '@/components/richText/markup/findRuns'
import { readAttributes } from '@/components/richText/markup/readAttributes'

export interface DrefTag {
  t?: string
  token?: string
  v?: string
  content: string
}

/** The runs of a text, for those who look for members in it. */
export const parseDrefTags = (text: string): DrefTag[] =>
  findRuns(text).map(({ tag, content }) => {
    const written = readAttributes(tag).filter(([, value]) => value !== undefined)
    const { t, token, v } = Object.fromEntries(written)
    return { t, token, v, content }
  })
