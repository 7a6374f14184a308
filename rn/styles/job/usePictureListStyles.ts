import { Dimensions } from 'react-native'
import { makeStyles } from '@/core/theme/makeStyles'

// Read once: the list does not follow a later change of the window.
const { width } = Dimensions.get('window')

const bg = { position: 'absolute', top: 0, zIndex: -1, width, height: (234 * width) / 375 } as const

/** A list that begins over a picture at the top of the page. */
export const usePictureListStyles = makeStyles(() => ({
  header: { paddingTop: 102 },
  bg,
  /** The same, a little higher. */
  raisedBg: { ...bg, top: -5 },
  flatList: { flex: 1, backgroundColor: 'transparent' },
}))
