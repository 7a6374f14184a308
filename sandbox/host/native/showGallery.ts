import { pictureUrl } from '../../api/pictures/urls'
import type { Overlays } from './Overlays'

/** The pictures of the sample posts stand for those of the phone. */
async function phonePictures() {
  const { makePosts } = await import('../../world/posts/makePosts')
  return makePosts(Date.now())
    .flatMap(({ id, pictures }) => pictures.map((_, index) => pictureUrl(id, index + 1)))
    .slice(0, 60)
}

export const showGallery = async (
  overlays: Overlays,
  count: number,
  onPick: (urls: string[]) => void,
  onCancel?: () => void,
) => overlays.show({ kind: 'gallery', urls: await phonePictures(), count, onPick, onCancel })
