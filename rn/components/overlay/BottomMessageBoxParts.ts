/*
 * Holds the parts of a message bar that floats over the page, and a placeholder that takes up the
 * room it covers.
 */
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, text, touchable, view } from '@/components/parts/Part'
import { calcPaddingBottom } from '@/components/scale/design750'

/**
 * Used for both the box and its placeholder, so that the two change together.
 */
export const BOX_HEIGHT = 52
/**
 * Worked out once, when the module loads. The placeholder adds it to the box's 52 and 16 more.
 */
export const BOTTOM_POSITION = calcPaddingBottom()

/** A dark message with a button above the screen's lower edge. */
export const BottomMessageBoxParts = makeParts(tokens => ({
  Container: animatedView({ position: 'absolute', right: 0, bottom: BOTTOM_POSITION, left: 0, paddingHorizontal: 12 }),
  BoxPlaceholder: view({ height: BOX_HEIGHT + BOTTOM_POSITION + 16, backgroundColor: tokens['bg-card'] }),
  Box: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: BOX_HEIGHT,
    padding: 12,
    borderRadius: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.75)',
  }),
  Message: text({ flex: 1, fontSize: 14, color: 'white' }),
  Button: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 72,
    height: 28,
    marginLeft: 10,
    borderRadius: 14,
    backgroundColor: '#1963ff',
  }),
  ButtonText: text({ fontSize: 12, fontWeight: 'bold', color: 'white' }),
}))
