/*
 * Draws a picture as a blurred circle of the given width, with a radius of 15 on iOS and 30
 * elsewhere, on the card's background colour.
 */
import { Image } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'
import { isIOS } from '@/core/device/isIOS'

const { Face } = makeParts(tokens => ({ Face: part(Image, { backgroundColor: tokens['bg-card'] }) }))

/** The face of somebody who may not be seen yet. */
export const HiddenFace = ({ uri, width }: { uri?: string; width: number }) => (
  <Face source={{ uri }} blurRadius={isIOS() ? 15 : 30} style={circle(width)} />
)
