import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'

/** An empty page of anonymous posts: a picture, and under it a line that leads on. */
export const EmptyTipParts = makeParts(tokens => ({
  Container: view({ flex: 1, alignItems: 'center', justifyContent: 'center' }),
  TipImage: image({ width: 120, height: 120, marginBottom: 44 }),
  TipContainer: touchable({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center' }),
  TipText: text({ fontSize: 15, lineHeight: 21, fontWeight: '500', color: tokens['common-primary'] }),
  Icon: image({ width: 14, height: 14, marginLeft: 2 }),
}))
