import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** What a page holds, with its corners over what stands above it. */
export const BodySheetStyles = makeParts((tokens, isDark) => ({
  Main: touchable({ flex: 1, width: '100%' }),
  Content: view({
    flex: 1,
    marginTop: -scaleSize(28),
    borderTopLeftRadius: scaleSize(28),
    borderTopRightRadius: scaleSize(28),
    backgroundColor: isDark ? tokens['bg-page'] : '#f4f5fa',
  }),
}))
