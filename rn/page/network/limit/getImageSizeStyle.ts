import { Dimensions } from 'react-native'

/** A picture as wide as the window but for its margins. Width and height tell its shape. */
export function getImageSizeStyle(width = 311, height = 175, margin = 16) {
  const shown = Dimensions.get('window').width - 2 * margin
  return { width: shown, height: (height / width) * shown }
}
