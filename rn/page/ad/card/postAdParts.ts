import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { UnwillButton } from '@/page/content/post/UnwillButton'

/** Kept free at either side, as posts do. */
export const besidePostAd = 16

/** The frame of an ad that stands as a post, and the button in its corner. */
export const { PostAdFrame, PostAdUnwill } = makeParts(tokens => ({
  PostAdFrame: view({ gap: 10, padding: besidePostAd, backgroundColor: tokens['bg-card'] }),
  PostAdUnwill: part(UnwillButton, { position: 'absolute', top: 10, right: 6.5 }),
}))
