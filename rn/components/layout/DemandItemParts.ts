/*
 * Styles the card of a single demand, from the box down to the text. Each length goes through
 * `scaleSize`, so a new one needs it too to keep in proportion with the rest, and the colours come
 * from the theme's tokens.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/**
 * The container has a margin below but none above, so stacked cards stand one `scaleSize(24)`
 * apart.
 */
export const DemandItemParts = makeParts(tokens => ({
  Container: view({
    marginHorizontal: scaleSize(24),
    marginBottom: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: tokens['bg-card'],
  }),
  Content: view({ padding: scaleSize(24) }),
  Header: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: scaleSize(16),
  }),
  TimeText: text({ fontSize: scaleSize(28), lineHeight: scaleSize(40), color: tokens['common-secondary'] }),
  DeleteIcon: image({ width: scaleSize(24), height: scaleSize(24), tintColor: tokens['common-tertiary'] }),
  ContentText: text({
    fontSize: scaleSize(28),
    fontWeight: '400',
    lineHeight: scaleSize(40),
    color: tokens['common-primary'],
  }),
}))
