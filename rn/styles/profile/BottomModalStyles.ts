import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/** A white sheet from below over a dark mask. It grows up to the greatest height that the screen gives it. */
export const BottomModalStyles = makeParts(() => ({
  ModalMain: view({ flexGrow: 1, flexShrink: 0, justifyContent: 'flex-end' }),
  ScrollMain: view({ flex: 1, overflow: 'hidden' }),
  ModalBg: {
    ...touchable({ ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: 'rgba(51, 51, 51, 0.8)' }),
    props: { activeOpacity: 1 },
  },
  Main: view({
    flexGrow: 1,
    flexShrink: 0,
    width: '100%',
    borderRadius: scaleSize(24),
    overflow: 'hidden',
    zIndex: 2,
    backgroundColor: color.gray_000,
  }),
}))
