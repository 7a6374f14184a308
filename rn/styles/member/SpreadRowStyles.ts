import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'

/** A row of a list: one column at the left, and what belongs to it at the right. */
export const SpreadRowStyles = makeParts(tokens => ({
  Container: touchable({ width: '100%', paddingTop: 8, paddingHorizontal: 16 }, { isFirst: { paddingTop: 16 } }),
  Body: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 80,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  LeftWrapper: view({ flexShrink: 1 }),
  RightWrapper: view({ flexDirection: 'row', alignItems: 'center', marginLeft: 12 }),
  /** Between the two it takes the free room. */
  Detail: view({ flex: 1, justifyContent: 'center' }),
}))
