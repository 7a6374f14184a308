import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { cardInset } from '@/page/post/cardInset'
import { UnwillButton } from '@/page/post/UnwillButton'

/** The frame of an ad that stands as a post, and the button in its corner. */
export const { PostAdFrame, PostAdUnwill } = makeParts(tokens => ({
  PostAdFrame: view({ gap: 10, padding: cardInset, backgroundColor: tokens['bg-card'] }),
  PostAdUnwill: part(UnwillButton, { position: 'absolute', top: 10, right: 6.5, width: 25 }),
}))
