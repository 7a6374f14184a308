import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

/** For callers who name it: an empty page of cards. `BlockLoader` is the usual one. */
export const CardEmptyParts = makeParts(tokens => ({
  PageView: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  CardView: view({
    marginHorizontal: 12,
    marginBottom: 12,
    paddingHorizontal: 12,
    paddingVertical: 16,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  EmptyView: view({ alignItems: 'center', justifyContent: 'center', marginBottom: 135 }),
  EmptyText: text({ textAlign: 'center', fontSize: 13, lineHeight: 18, color: tokens['common-tertiary'] }),
}))
