import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'

/** A button that sells, away from the edges. */
export const BuyButtonStyles = makeParts(() => ({
  BuyButtonGroupStyle: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    marginHorizontal: 48,
    borderRadius: 22,
    backgroundColor: '#eacea3',
  }),
  BuyButtonStyle: text({ fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: '#573300' }),
}))
