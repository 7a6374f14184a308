import { sample } from 'es-toolkit'
import { Image } from 'react-native'
import covers from '@/resource/wish/covers.json'

export const internCardCovers = [covers.moon, covers.field, covers.kite]
export const newCardCovers = [covers.lanterns, covers.dawn, covers.sea]

/** Chooses a cover and loads it, so that no wish is seen without. Nothing when it cannot be loaded. */
export async function loadCardCover(isIntern: boolean) {
  const cover = sample(isIntern ? internCardCovers : newCardCovers)
  try {
    return (await Image.prefetch(cover)) === false ? undefined : cover
  } catch {
    return undefined
  }
}
