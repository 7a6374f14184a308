import { Dimensions } from 'react-native'

/** How high a popup with a list to choose from stands. */
export const popupHeight = 0.8 * Dimensions.get('screen').height

/** The list goes on to the screen's edge. */
export const listPopup = { height: popupHeight, paddingBottom: 0 }
