import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** The button that a whole page leads to. */
export const WideActionButtonStyles = makeParts(() => ({
  ButtonWrap: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    height: 52,
    borderRadius: 6,
    backgroundColor: '#3b7aff',
  }),
  ButtonText: text({ fontSize: 18, color: color.gray_000 }),
}))
