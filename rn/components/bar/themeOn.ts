import { type Theme, themes } from '@/core/theme/Theme'
import { colorUtil } from '@/core/util/colorUtil'

/** The theme whose ink can be read on a ground. A fixed colour keeps its ink in both modes. */
export function themeOn(ground: string | undefined, theme: Theme) {
  if (!ground || !/^#([\da-f]{3}|[\da-f]{6})$/i.test(ground)) return theme
  const [red = 0, green = 0, blue = 0] = colorUtil.hexToRgb(ground)
  return red * 0.3 + green * 0.59 + blue * 0.11 > 140 ? themes.light : themes.dark
}
