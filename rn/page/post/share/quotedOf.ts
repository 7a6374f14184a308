import type { Quoted } from '@/page/post/share/SnapshotQuote'
import type { PostBlock } from '@/page/record/feed/PostBlock'

/** What a post quotes, in a word and a picture. Older quotes have no card of their own. */
export function quotedOf({ quote_card = {} }: PostBlock): Quoted {
  const { card, text, owner, imgs, video } = quote_card
  return card ?? { title: text || owner || '', icon: imgs?.[0]?.url || video?.turl }
}
