/*
 * Draws something that looks like a search field but is a button: a press opens the search page,
 * where the typing is done. The flag from the bar above decides its colours, white on a faint veil
 * over the coloured head, or theme colours once the bar has its own ground. The whole is wrapped
 * in a tracker that reports it with the tag page as its source.
 */
import { Image } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { useTheme } from '@/components/theme/useTheme'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'

/**
 * The radius is half the height, 36 to 72 before scaling, which keeps the ends round at any scale.
 * The light variant means a field on the page's own ground, not the light theme: in the dark theme
 * it takes the card colour instead of white.
 */
const { Main, SearchBar, SearchBarIcon, SearchBarInput } = makeParts((tokens, isDark) => ({
  Main: view({}),
  SearchBar: view(
    {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      height: scaleSize(72),
      paddingHorizontal: 12,
      borderRadius: scaleSize(36),
      backgroundColor: 'rgba(255, 255, 255, 0.1)',
    },
    { light: { backgroundColor: isDark ? tokens['bg-card'] : '#fff' } },
  ),
  SearchBarIcon: part(Image, { width: scaleSize(32), height: scaleSize(32) }),
  SearchBarInput: text(
    { flexShrink: 1, fontSize: scaleSize(28), color: '#fff' },
    { light: { color: tokens['common-tertiary'] } },
  ),
}))

/** The way to a search among all people. Unless all of the bar shows, it lies over a picture. */
export function TagSearchEntry({ shouldShowAll }: { shouldShowAll: boolean }) {
  const page = usePageContext()
  const { tokens } = useTheme()
  // The tracker is the outermost element, so it covers the entire button. The flag is passed to
  // both the field and its text, because each has a light variant of its own, while the icon is
  // tinted directly.
  return (
    <ExposureTracker event="top.search_box" once extra={{ from: 'network_tag_detail' }}>
      <KTTouchableOpacity
        style={whole}
        pressThrottle={500}
        onPress={() => openSchemaThrottle(page, screenRoute('NetworkTagSearch'))}
      >
        <Main>
          <SearchBar light={shouldShowAll}>
            <SearchBarIcon
              source={iconPictures.search}
              tintColor={shouldShowAll ? tokens['common-secondary'] : 'white'}
            />
            <SearchBarInput light={shouldShowAll} numberOfLines={1}>
              搜索更多服务
            </SearchBarInput>
          </SearchBar>
        </Main>
      </KTTouchableOpacity>
    </ExposureTracker>
  )
}

/**
 * Lets the entry take the width that the back and subscribe buttons leave in the row. It may stand
 * below the component, as it is read only while drawing, when the module has long been evaluated.
 */
const whole = { flex: 1 }
