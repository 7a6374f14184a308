import { mapValues } from 'es-toolkit'
import { PixelRatio, StyleSheet as WebStyleSheet } from 'react-native-web'

/** The thinnest line that the screen can draw. */
const hairlineWidth = 1 / PixelRatio.get()

/** A thinner view would vanish wherever it lies between two rows of the screen's points. */
function atLeastHairline<Size>(size: Size) {
  return typeof size === 'number' && size > 0 && size < hairlineWidth ? hairlineWidth : size
}

const visible = (style: { width?: unknown; height?: unknown }) => ({
  ...style,
  ...('width' in style && { width: atLeastHairline(style.width) }),
  ...('height' in style && { height: atLeastHairline(style.height) }),
})

export const StyleSheet: typeof WebStyleSheet = {
  ...WebStyleSheet,
  hairlineWidth,
  create: sheet => WebStyleSheet.create(mapValues(sheet, visible) as typeof sheet),
}
