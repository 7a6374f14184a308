import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/** A row with a picture, a name and what it stands for. */
export const NamedItemParts = makeParts(tokens => ({
  Container: touchable({ flexDirection: 'row', paddingTop: 16, paddingBottom: 15 }),
  Content: view({ flex: 1, justifyContent: 'center', marginLeft: 8 }),
  ItemName: text({ marginBottom: 7, fontSize: 15, color: tokens['common-primary'] }),
  ItemDesc: text({ fontSize: 12, color: tokens['common-tertiary'] }),
}))
