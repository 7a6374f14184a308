/*
 * Shows a row with the number of traffic packs and opens `CreatorSpreadFeeds` on a tap. Count and
 * badge both come from `data`, so while it is absent the row reads 0 and has no badge. The page
 * around it may supply `removeEquityRedPoint` through its context, which the tap calls to say that
 * the news was seen.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { EntryArrow } from '@/components/layout/EntryArrow'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { CountBadge } from '@/components/tag/CountBadge'
import { KTNative } from '@/core/bridge/KTNative'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { EntryLine, EntryRow, EntryTitle, EntryWords } from '@/page/content/creator/spread/entryParts'
import type { PublishBar } from '@/page/content/creator/spread/PublishBar'

/**
 * Merged into the context's own interface. It stays optional, so pages that have nothing to clear
 * need not supply it.
 */
declare module '@/core/page/PageContext' {
  interface PageContextValue {
    /** Of the page with a creator's own content: the member has seen what was new. */
    removeEquityRedPoint?: () => void
  }
}

interface Props {
  data?: PublishBar
  style?: StyleProp<ViewStyle>
}

const { Line } = makeParts(() => ({ Line: view({ flexDirection: 'row', alignItems: 'center' }) }))

const apart = { marginLeft: 4 }

/** How many traffic packs the member has, and the way to them. */
export function SpreadPackEntry({ data, style }: Props) {
  const context = usePageContext()
  // Opens first, then tells the page; a page without the callback is skipped by `?.`.
  const open = useTapOnce(() => {
    KTNative.openRNPage(context, 'CreatorSpreadFeeds')
    context.removeEquityRedPoint?.()
  })
  return (
    <EntryRow activeOpacity={0.8} onPress={open} style={style}>
      <EntryWords>
        <Line>
          <EntryTitle numberOfLines={1}>{`可用流量包：${data?.spread_pack ?? 0}个`}</EntryTitle>
          {data?.show_red_point ? <CountBadge dot outerStyle={apart} /> : null}
        </Line>
        <EntryLine numberOfLines={1}>24h内发布的内容可使用流量包增加曝光</EntryLine>
      </EntryWords>
      <EntryArrow />
    </EntryRow>
  )
}
