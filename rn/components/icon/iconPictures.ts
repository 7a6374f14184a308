import back from '@/resource/kit/back.png'
import comment from '@/resource/kit/comment.png'
import like from '@/resource/kit/like.png'
import liked from '@/resource/kit/liked.png'
import share from '@/resource/kit/share.png'

/** Masks of one colour, which a tint recolours. */
export const iconPictures = { back, comment, like, liked, share }

export type IconKind = keyof typeof iconPictures
