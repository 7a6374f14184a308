import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

/** A small panel over the article. */
export const { Floating } = makeParts(tokens => ({
  Floating: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 52,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 16,
    backgroundColor: tokens['bg-card'],
    boxShadow: '0 4px 20px rgba(21, 22, 31, 0.14)',
  }),
}))
