import { iconPictures } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { useTheme } from '@/components/theme/useTheme'
import { useCardInfoConfig } from '@/page/network/tab/top/useCardInfoConfig'

/** The icons and the search bar of the top bar, as they lie at the top of the page or over what was scrolled. */
export function useTopBar(isScrolled = false) {
  const { navIcons, searchBarInfo, scrolledNavIcons, scrolledSearchBarInfo } = useCardInfoConfig()
  if (!isScrolled) return { navIcons, searchBarInfo }
  return { navIcons: scrolledNavIcons ?? navIcons, searchBarInfo: scrolledSearchBarInfo ?? searchBarInfo }
}

interface Props {
  onPress?: () => void
  activeOpacity?: number
  /** The page has scrolled beneath it. */
  srolled?: boolean
}

const { Bar, Sign, Words } = makeParts((tokens, isDark) => ({
  Bar: touchable({
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(72),
    paddingHorizontal: scaleSize(30),
    borderRadius: scaleSize(36),
    backgroundColor: isDark ? tokens['tag-gray-bg'] : 'rgba(255, 255, 255, 1)',
  }),
  Sign: image({ width: 12, height: 12, marginRight: 12 }, { isPlain: { tintColor: tokens['common-tertiary'] } }),
  Words: text({ fontSize: 14, color: tokens['common-tertiary'] }),
}))

/** The way to the search for people, in the colours of the member's skin. */
export default function TopBarSearchBar({ onPress, activeOpacity = 0.8, srolled }: Props) {
  const { isDark } = useTheme()
  const { searchBarInfo } = useTopBar(srolled)
  // Skins are made for light pages.
  const { icon, textColor, barStyle } = (!isDark && searchBarInfo) || {}
  return (
    <Bar activeOpacity={activeOpacity} onPress={onPress} style={barStyle}>
      <Sign isPlain={!icon} source={icon ? { uri: icon } : iconPictures.search} />
      <Words style={textColor ? { color: textColor } : undefined}>搜索人脉</Words>
    </Bar>
  )
}
