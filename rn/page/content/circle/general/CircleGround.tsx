/*
 * Lays a tinted block, 200 taller than `TopHeight`, under the top of a page with the circle's
 * picture faint at its right, both placed absolutely so that they take no room from what is drawn
 * after them.
 */
import { makeParts } from '@/components/parts/makeParts'
import { netImage, view } from '@/components/parts/Part'
import { calcBarHeight } from '@/components/scale/design750'
import { useTheme } from '@/components/theme/useTheme'
import type { CircleTop } from '@/page/content/circle/api/generalCircleApi'
import { TopHeight } from '@/page/content/feed/list/tabs/handleTabData'

const { Ground, Picture } = makeParts(tokens => ({
  Ground: view({
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    height: TopHeight + 200,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Picture: netImage({
    position: 'absolute',
    top: calcBarHeight(),
    right: 30,
    width: 118,
    height: 118,
    opacity: 0.1,
    resizeMode: 'contain',
  }),
}))

/** The colours of the circle, behind the top of its page. They are made for dark letters. */
export function CircleGround({ color, bg_pic }: CircleTop) {
  // In the dark theme the circle's own colour is dropped and `common-blue-bg` stays, as it does
  // for a circle without a colour.
  const { isDark } = useTheme()
  return (
    <Ground style={color && !isDark ? { backgroundColor: color } : undefined}>
      {bg_pic ? <Picture source={{ uri: bg_pic }} /> : null}
    </Ground>
  )
}
