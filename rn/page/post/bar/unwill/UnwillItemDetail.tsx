/*
 * Shows the reasons of one group under a header with its title and a way back. The rows come from
 * the same cut list that the height function counts, so the panel can be sized before this level
 * is laid out. A tap on a row is passed up with the reason and its place; going back first records
 * the group's own pings and then hands the group up.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import { UnwillItem } from '@/page/post/bar/unwill/UnwillItem'
import { shownUnwills, unwillRowHeight } from '@/page/post/bar/unwill/unwillRows'
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'

interface Tapped {
  item: UnwillEntry
  index: number
}

interface Props {
  /** The group, and its place at the first level. */
  data: Tapped
  /** Takes one of its reasons. */
  onClickItem: (tapped: Tapped) => void
  onClickBack: (group: Tapped) => void
}

/**
 * Counted in getUnwillItemDetailHeight too, so the header must keep a fixed height.
 */
const headerHeight = 50

/**
 * With a 12 point icon and padding of 16 the button is 44 wide, just the side padding of the
 * header, so a long title ends before it. Its centre lies at 3 + 16 + 6 = 25, half of the header's
 * 50.
 */
const { Header, Back, Title } = makeParts(tokens => ({
  Header: view({ justifyContent: 'center', height: headerHeight, paddingHorizontal: 44 }),
  Back: touchable({ position: 'absolute', top: 3, left: 0, padding: 16 }),
  Title: text({ fontSize: 17, fontWeight: '500', textAlign: 'center', color: tokens['common-primary'] }),
}))

/**
 * Three reasons give 50 + 3 * 52 = 206. Without a group just the header's 50 remains, which lets
 * the caller ask before anything was tapped.
 */
export const getUnwillItemDetailHeight = (group?: UnwillEntry) =>
  headerHeight + shownUnwills(group?.sub_items).length * unwillRowHeight

/** The second level: the reasons of a group. */
export function UnwillItemDetail({ data, onClickItem, onClickBack }: Props) {
  const context = usePageContext()
  const { tokens } = useTheme()
  const { item: group } = data
  const goBack = useTapOnce(() => {
    logSchema(context, group.click_sub_back_pings)
    onClickBack(data)
  })
  return (
    <>
      <Header>
        <Title numberOfLines={1}>{group.text}</Title>
        <Back accessibilityLabel="返回" onPress={goBack}>
          <IconPicture kind="back" size={12} color={tokens['common-primary']} />
        </Back>
      </Header>
      {shownUnwills(group.sub_items).map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: reasons have no ids, and never change places
        <UnwillItem key={index} data={item} hasLine onPress={() => onClickItem({ item, index })} />
      ))}
    </>
  )
}
