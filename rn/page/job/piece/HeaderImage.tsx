/*
 * Draws the header picture in the size that `usePictureHeight` gives for its address.
 */
import { Image } from 'react-native'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { getResourceUri } from '@/core/share/getResourceUri'
import { usePictureHeight } from '@/page/job/piece/usePictureHeight'
import header from '@/resource/job/piece/header.png'

/**
 * Resolved once, when the module loads; the picture and its measuring share it.
 */
const uri = getResourceUri({ url: header })

/** Begins below the title bar. */
export const HeaderImage = () => (
  <Image source={{ uri }} resizeMode="contain" style={[{ marginTop: BAR_HEIGHT }, usePictureHeight(uri)]} />
)
