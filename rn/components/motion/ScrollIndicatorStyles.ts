import { makeParts } from '@/components/parts/makeParts'
import { animatedView, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** A short track, and on it a thumb that tells how far something is scrolled. The same in light and dark. */
export const ScrollIndicatorStyles = makeParts(() => ({
  Wrapper: view({
    position: 'relative',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    paddingBottom: 12,
  }),
  Container: view({
    width: 40,
    height: 3,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: color.gray_200,
  }),
  Bar: animatedView({ width: 22, height: 3, borderRadius: 2, backgroundColor: color.blue_500 }),
}))
