/*
 * Draws a fixed picture where a deleted one stood, 70% wide and with a height that follows from
 * the ratio, so that 16 / 9 gives a wide box and the default of 1 a square.
 */
import type { ImageProps } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image } from '@/components/parts/Part'
import deleted from '@/resource/kit/state/deleted.png'

/**
 * Image properties given here come after the defaults and so replace them, the label included.
 */
interface Props extends Partial<ImageProps> {
  /** Width over height. */
  ratio?: number
}

const { Picture } = makeParts(tokens => ({
  Picture: image(
    { width: '70%', marginBottom: 2, backgroundColor: tokens['tag-gray-bg'] },
    { ratio: (ratio: number) => ({ aspectRatio: ratio }) },
  ),
}))

/** Stands in the place of a picture that was deleted. */
export const DeletedImage = ({ ratio = 1, ...props }: Props) => (
  <Picture source={deleted} resizeMode="contain" accessibilityLabel="图片已删除" {...props} ratio={ratio} />
)
