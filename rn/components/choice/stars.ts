import empty from '@/resource/kit/choice/starEmpty.png'
import full from '@/resource/kit/choice/starFull.png'
import half from '@/resource/kit/choice/starHalf.png'

export const starPictures = { full, half, empty }

export const stars = [1, 2, 3, 4, 5]

/** How much of a star a score fills. */
export const starFill = (star: number, score: number) =>
  score >= star ? 'full' : score >= star - 0.5 ? 'half' : 'empty'

/** A score that is only shown is read as one thing. */
export const scoreName = (score: number) =>
  ({ accessible: true, accessibilityRole: 'image', accessibilityLabel: `${score} 星` }) as const
