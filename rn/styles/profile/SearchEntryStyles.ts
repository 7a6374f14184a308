import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { circle, scaleSize } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/** A way to the search: a box in a grey band, or its icon alone. */
export const SearchEntryStyles = makeParts(() => ({
  SearchContainer: view(
    { padding: scaleSize(24), backgroundColor: color.gray_100 },
    { only_icon: { padding: 0, backgroundColor: 'transparent' } },
  ),
  SearchIconContainer: view({
    ...circle(scaleSize(72)),
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: scaleSize(16),
    backgroundColor: color.gray_000,
  }),
  SearchCard: view({
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(72),
    paddingHorizontal: scaleSize(24),
    borderRadius: scaleSize(36),
    backgroundColor: color.gray_000,
  }),
  SearchIcon: image(
    { width: scaleSize(32), height: scaleSize(32), marginRight: scaleSize(24) },
    { center: { marginRight: 0 } },
  ),
  SearchText: text({
    flex: 1,
    fontSize: scaleSize(28),
    lineHeight: scaleSize(40),
    fontWeight: 'normal',
    color: color.gray_600,
  }),
}))
