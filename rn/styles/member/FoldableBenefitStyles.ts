import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'

/** Benefits that fold, on dark ground. */
export const FoldableBenefitStyles = makeParts(tokens => ({
  Container: view({ paddingHorizontal: 16 }),
  Content: view({ flexDirection: 'row', flexWrap: 'wrap' }),
  BenefitHeader: view({ position: 'relative', justifyContent: 'center', minHeight: 44, paddingRight: 64 }),
  TopTitle: text({ fontSize: 17, lineHeight: 24, fontWeight: 'bold', color: tokens['common-text-white'] }),
  FoldIcon: touchable({
    position: 'absolute',
    top: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
  }),
  FoldIconText: text({ fontSize: 13, lineHeight: 18, color: tokens['common-text-white'] }),
  ArrowIcon: image({ width: 12, height: 12, marginLeft: 4 }),
}))
