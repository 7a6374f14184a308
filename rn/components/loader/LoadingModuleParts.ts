import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/**
 * For callers who name it: a loading state that covers what it stands in, and is tapped to try again. `BlockLoader` is
 * the usual one.
 */
export const LoadingModuleParts = makeParts((tokens, isDark) => ({
  LoadingModule: touchable({
    position: 'absolute',
    inset: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  }),
  LoadErrorText: text({ fontSize: scaleSize(28), color: tokens['common-link'] }),
  LoadingText: text({
    marginLeft: scaleSize(8),
    fontSize: scaleSize(28),
    color: isDark ? tokens['common-tertiary'] : '#B1B6C1',
  }),
  EmptyText: text({ padding: 30, fontSize: scaleSize(28), color: isDark ? tokens['common-primary'] : '#081424' }),
}))
