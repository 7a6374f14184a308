import type { PostBlock } from '@/page/content/feed/model/PostBlock'
import type { Quoted } from '@/page/content/feed/pages/share/SnapshotQuote'

/** What a post quotes, in a word and a picture. Older quotes have no card of their own. */
export function quotedOf({ quote_card = {} }: PostBlock): Quoted {
  const { card, text, owner, imgs, video } = quote_card
  return card ?? { title: text || owner || '', icon: imgs?.[0]?.url || video?.turl }
}
