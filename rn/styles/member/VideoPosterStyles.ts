import { ImageBackground } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, touchable } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** A video that waits to be played: its poster, with the mark that plays it in the middle. */
export const VideoPosterStyles = makeParts(() => ({
  Main: touchable({
    overflow: 'hidden',
    marginBottom: scaleSize(224),
    borderRadius: scaleSize(24),
    backgroundColor: 'rgba(255, 255, 255, 0.42)',
  }),
  Poster: part(ImageBackground, { alignItems: 'center', justifyContent: 'center' }),
  PlayLogo: image({ width: scaleSize(64), height: scaleSize(64) }),
}))
