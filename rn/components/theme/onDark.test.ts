/*
 * Checks that colours changed by onDark have a contrast of at least 4.5 to 1 on the dark theme's
 * cards.
 */
import { expect, test } from 'vitest'
import { onDark } from '@/components/theme/onDark'
import { themes } from '@/core/theme/Theme'
import { colorUtil } from '@/core/util/colorUtil'

/** As accessibility measures it. */
function luminance(color: string) {
  const [red = 0, green = 0, blue = 0] = colorUtil.hexToRgb(color).map(channel => {
    const share = channel / 255
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4
  })
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue
}

test.each(['#0054FF', '#222222', '#FB6B58', '#16A969', '#000000', '#7A1FA2'])(
  'what the server writes in %s can be read on dark cards',
  color => {
    const ground = luminance(themes.dark.tokens['bg-card'])
    // The text stands above the line, so it has to be the lighter of the two. On a ground of 0.01
    // it needs a luminance of 0.22, as 0.27 / 0.06 is 4.5.
    expect((luminance(onDark(color)) + 0.05) / (ground + 0.05)).toBeGreaterThanOrEqual(4.5)
  },
)
