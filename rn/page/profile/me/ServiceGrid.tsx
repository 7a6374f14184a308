/*
 * Lays the services out in a wrapping grid, with an icon, a dot for news, and a title that may be
 * a picture. The grid settles the count of an item and hands it to the cell, which remembers by
 * useUnseen whether the member has followed it. A tap clears the dot and passes the url on.
 */
import { memo } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { CountBadge } from '@/components/tag/CountBadge'
import { getDarkModeAsset } from '@/components/theme/isDarkMode'
import { useTheme } from '@/components/theme/useTheme'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import type { ServiceItem } from '@/page/profile/me/MineRecord'
import { useUnseen } from '@/page/profile/me/useUnseen'

interface Props {
  items: ServiceItem[]
  /** Counts that stand in the place of an item's own, by its key. */
  counts: Record<string, number | undefined>
  onOpen: (url?: string) => void
}

/**
 * A quarter of the width makes rows of four; with five items the last one starts a second row at
 * the left.
 */
const { Grid, Item, Icon, TitleIcon, Title } = makeParts(tokens => ({
  Grid: view({ flexDirection: 'row', flexWrap: 'wrap', paddingTop: 14 }),
  Item: touchable({ alignItems: 'center', width: '25%', paddingBottom: 14 }),
  Icon: netImage({ width: 44, height: 44 }),
  TitleIcon: netImage({ width: 52, height: 18, marginTop: -2 }),
  Title: text({ marginTop: 4, fontSize: 12, lineHeight: 16, color: tokens['common-primary'] }),
}))

/** What the network offers the member. */
export const ServiceGrid = ({ items, counts, onOpen }: Props) => (
  <Grid>
    {items.map(item => (
      <GridItem key={item.key} item={item} count={counts[item.key] ?? item.newcnt} onOpen={onOpen} />
    ))}
  </Grid>
)

interface ItemProps extends Pick<Props, 'onOpen'> {
  item: ServiceItem
  /**
   * Missing when neither counts nor the item has a number; useUnseen then takes it as 0.
   */
  count?: number
}

/**
 * Drawn again when the item, the count, onOpen or the theme changes. The cell gets its own number
 * and not the whole counts object, because MineView builds that anew at each drawing and the memo
 * would then be of no use.
 */
const GridItem = memo(function GridItem({ item, count, onOpen }: ItemProps) {
  const mode = useTheme().isDark ? 'dark' : 'light'
  // With a count of 2 the dot shows; after a tap newcnt is 0 and stays so while 2 is repeated, and
  // a 3 brings the dot back.
  const [newcnt, seeNew] = useUnseen(count)
  const open = () => {
    seeNew()
    onOpen(item.url)
  }
  return (
    <ExposureTracker once event={item.showping} actionType="string" exposureKey={item.key}>
      <Item pressThrottle={500} onPress={open}>
        <CountBadge dot show={newcnt > 0} outerStyle={corner}>
          <Icon source={{ uri: getDarkModeAsset<ServiceItem, 'icon' | 'icon_dark'>(item, mode) }} />
        </CountBadge>
        {item.title_icon ? (
          <TitleIcon
            source={{
              uri: getDarkModeAsset<ServiceItem, 'title_icon' | 'title_icon_dark'>(
                item,
                mode,
                'title_icon',
                'title_icon_dark',
              ),
            }}
          />
        ) : (
          <Title numberOfLines={1}>{item.title}</Title>
        )}
      </Item>
    </ExposureTracker>
  )
})

const corner = { top: 1, right: 1 }
