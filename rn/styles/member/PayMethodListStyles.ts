import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'

const mark = { width: 16, height: 16 }

/** Ways to pay, a row each: icon and title at the left, the mark of the chosen one at the right. */
export const PayMethodListStyles = makeParts(tokens => ({
  PayMethodMain: view({}),
  PayMethodItem: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
  }),
  PayMethodLeft: view({ flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 8 }),
  /** Holds a sign of who takes the money. */
  PayMethodIcon: view(
    { alignItems: 'center', justifyContent: 'center', width: 22, height: 22, borderRadius: 5 },
    { color: (backgroundColor: string) => ({ backgroundColor }) },
  ),
  PayMethodTitle: text({ flexShrink: 1, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  PayMethodRight: view({ marginLeft: 8 }),
  PayMethodChecked: image(mark),
  PayMethodUnchecked: view({ ...mark, borderRadius: 8, borderWidth: 1, borderColor: tokens['common-disabled'] }),
}))
