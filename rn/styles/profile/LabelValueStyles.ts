import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** A list of white cards, each a field with its value. */
export const LabelValueStyles = makeParts(() => ({
  Wrapper: scrollView({ paddingTop: 12, paddingHorizontal: 12 }),
  Item: view({
    marginBottom: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: color.gray_000,
  }),
  Label: text({ marginBottom: 4, fontSize: 14, lineHeight: 20, fontWeight: 'normal', color: color.gray_700 }),
  Value: text({ fontSize: 18, lineHeight: 26, color: color.gray_900 }),
}))
