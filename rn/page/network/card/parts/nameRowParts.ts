/*
 * Styles a row for a name and its badges; the name takes at most 70% of the width, which leaves
 * room beside it.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

export const nameRowParts = makeParts(tokens => ({
  NameRow: view({ flexDirection: 'row', alignItems: 'center' }, { hasBadge: { marginRight: 25 } }),
  NameText: text({
    flexShrink: 0,
    maxWidth: '70%',
    marginRight: 4,
    fontSize: 15,
    fontWeight: '600',
    lineHeight: 21,
    color: tokens['common-primary'],
  }),
}))
