/*
 * Lays the search bar, the friend requests and the member's entrance in one row, and changes their
 * look once the page has scrolled. The parent reports the offset through `follow`, and only a yes
 * or no is kept from it. That flag picks the icon colours here and is passed on to the search bar,
 * which looks up its own colours.
 */
import { type Ref, useImperativeHandle, useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { openSentListRight } from '@/page/network/open/networkOpeners'
import { MemberNetworkEntrance } from '@/page/network/tab/top/MemberNetworkEntrance'
import TopBarSearchBar, { useTopBar } from '@/page/network/tab/top/TopBarSearchBar'

export interface TopBarHandle {
  /** Tells how far the page has scrolled beneath the bar. */
  follow: (offset: number) => void
}

const { Bar, Icon } = makeParts(tokens => ({
  Bar: view(
    { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 8, paddingLeft: 12, paddingRight: 4 },
    { isDressed: { backgroundColor: tokens['bg-card'] } },
  ),
  Icon: touchable({ alignItems: 'center', justifyContent: 'center', width: 40, height: 36 }),
}))

/** Stays above the page, and looks as the skin of the member's own page wants it. */
export function NetworkTopBar({ ref }: { ref?: Ref<TopBarHandle> }) {
  const page = usePageContext()
  const { tokens, isDark } = useTheme()
  const [isScrolled, setScrolled] = useState(false)
  // An offset of 8 still counts as the top, 9 as scrolled. Repeating the same answer changes no
  // state, so `follow` can be called on each scroll event.
  useImperativeHandle(ref, () => ({ follow: offset => setScrolled(offset > 8) }), [])
  // Once scrolled, the icons for that state are used, or the usual ones where the skin has none.
  const { navIcons } = useTopBar(isScrolled)
  const openRequests = useTapOnce(() => openSentListRight(page.react_id, 0))
  // The bar gets its own background only when scrolled and when the skin gives icons. The skin's
  // icon colour is used in light mode alone; dark mode or a missing colour falls back to the
  // theme's.
  return (
    <Bar isDressed={isScrolled && navIcons !== undefined}>
      <TopBarSearchBar
        srolled={isScrolled}
        onPress={() => openSchemaThrottle(page, screenRoute('SearchContactList', { fr: 'network_top_bar' }))}
      />
      <Icon accessibilityLabel="好友申请" activeOpacity={0.7} onPress={openRequests}>
        <IconPicture kind="add-friend" size={22} color={(!isDark && navIcons?.color) || tokens['common-primary']} />
      </Icon>
      <MemberNetworkEntrance />
    </Bar>
  )
}
