/*
 * Draws a small icon with the host's popup menu laid over it and reports the chosen order through
 * `clickItem`. The choice is not stored here: the owner has to hand it back as `activeSortId`.
 * TabSort takes the theme from the hook, while TabSortCore gets it as a prop.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, view } from '@/components/parts/Part'
import { px2dpBy393 as px } from '@/components/scale/px2dpBy393'
import { useTheme } from '@/components/theme/useTheme'
import { KTPopupMenu } from '@/core/device/KTPopupMenu'
import type { Theme } from '@/core/theme/Theme'

/** An order in which the posts of a tab may stand. */
export interface SortOrder {
  id: string
  name: string
  /** Of its icon. */
  url?: string
}

interface Props {
  activeSortId?: string
  sorts?: readonly SortOrder[]
  clickItem: (sort: SortOrder) => void
  hideSort?: boolean
}

/**
 * Menu fills the whole Row and is drawn after Box, so it lies above the icon and receives the
 * touch.
 */
const { Row, Box, Icon, Menu } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', marginLeft: px(4), marginRight: px(14) }),
  Box: view({
    justifyContent: 'center',
    alignItems: 'center',
    width: px(16),
    height: px(16),
    backgroundColor: tokens['bg-page'],
  }),
  Icon: image({ width: px(16), height: px(16), resizeMode: 'contain' }),
  Menu: part(KTPopupMenu, { position: 'absolute', inset: 0 }),
}))

/** The control beside a tab bar that opens the host's menu of orders. */
export function TabSortCore({
  activeSortId,
  sorts = [],
  clickItem,
  hideSort,
  semanticTheme: { tokens, isDark },
}: Props & { semanticTheme: Pick<Theme, 'tokens' | 'isDark'> }) {
  if (sorts.length === 0 || hideSort) return null
  // An unknown or missing id gives -1. Then `sorts[-1]` is undefined, the empty object stands in,
  // the label is plain '排序', and whichever order is picked counts as new.
  const selected_index = sorts.findIndex(({ id }) => id === activeSortId)
  const { name, url } = sorts[selected_index] ?? {}
  const choose = (index: number) => {
    const sort = sorts[index]
    // With three orders and 1 selected, 0 and 2 reach the owner; 1 is the present order and 3 is
    // out of range, so both are ignored.
    if (sort && index !== selected_index) clickItem(sort)
  }
  return (
    <Row>
      <Box>
        {url && !isDark ? (
          <Icon source={{ uri: url }} />
        ) : (
          <IconPicture kind="exchange" size={px(16)} color={tokens['common-secondary']} />
        )}
      </Box>
      <Menu
        accessibilityLabel={name ? `排序：${name}` : '排序'}
        menu={{ menuItemList: [...sorts], allow_selected: 1, selected_index }}
        onMenuSelected={choose}
      />
    </Row>
  )
}

export default function TabSort(props: Props) {
  return <TabSortCore {...props} semanticTheme={useTheme()} />
}
