import { useRef } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import { openComplainPage } from '@/page/post/actions/cardActions'
import { unwillControl } from '@/page/post/actions/feedPrompts'
import { UnwillPanel, type UnwillPanelHandle } from '@/page/post/bar/unwill/UnwillPanel'
import { FeedUnwill } from '@/page/post/FeedUnwill'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { UnwillEntry, UnwillOffer } from '@/page/record/feed/UnwillEntry'

/** The reasons for which a member may not want to see a card, as `FeedUnwill.getUnwillsData` reads them. */
export interface UnwillsData {
  unwill_v2?: UnwillOffer
  /** Of the button itself. */
  click_pings?: string | readonly string[]
}

export interface UnwillButtonProps {
  /** The card's item, or its reasons alone. */
  data: FeedItem | UnwillsData
  /** In the newer design it is larger, and stands at the card's edge. */
  isV6?: boolean
  onPress?: () => void
  /** Takes the chosen reason, with the words by which its group thanks for it. Without it the item leaves all lists. */
  onClickUnwillItem?: (reason: UnwillEntry, toast?: string) => void
  /** The member wants to report the card. Without it the page for that opens. */
  onClickComplain?: () => void
  style?: StyleProp<ViewStyle>
}

const { Control } = makeParts(() => ({
  Control: touchable(unwillControl.unwillsArea, {
    isV6: { width: 41, height: 41 },
  }),
}))

/** Opens the reasons for which a member may not want to see a card. There is none without reasons or for own posts. */
export function UnwillButton({ data, isV6, onPress, onClickUnwillItem, onClickComplain, style }: UnwillButtonProps) {
  const context = usePageContext()
  const { tokens } = useTheme()
  const panel = useRef<UnwillPanelHandle>(null)
  const { unwill_v2, click_pings } = isItem(data) ? FeedUnwill.getUnwillsData(data) : data
  const fid = isItem(data) ? data.id : undefined

  const open = useTapOnce(() => {
    onPress?.()
    logSchema(context, click_pings)
    panel.current?.show()
  })
  const leaveLists = (unwill: UnwillEntry, toast?: string) => {
    if (isItem(data)) FeedUnwill.dropItem({ feed: data, unwill, toast })
  }
  const isOwn = isItem(data) && data.config?.can_delete === 1
  if (isOwn || !unwill_v2?.items?.length) return null
  return (
    <>
      <Control isV6={isV6} accessibilityLabel="不感兴趣" onPress={open} style={style}>
        <IconPicture kind="down" size={18} color={tokens['common-tertiary']} />
      </Control>
      <UnwillPanel
        ref={panel}
        data={unwill_v2}
        onClickItem={onClickUnwillItem ?? leaveLists}
        onClickComplain={onClickComplain ?? (() => openComplainPage(context.react_id, fid))}
      />
    </>
  )
}

const isItem = (data: FeedItem | UnwillsData): data is FeedItem => 'common' in data
