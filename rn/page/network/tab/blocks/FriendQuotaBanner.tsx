/*
 * Shows the friend quota as a row of marked text with a button to get more, and below it a row for
 * each other banner. Both kinds of row log a ping before they open their page. A trip to the quota
 * page is remembered in a ref, so that the next return to the foreground reloads the numbers.
 */
import { useRef } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { MarkedText } from '@/components/richText/MarkedText'
import { useTheme } from '@/components/theme/useTheme'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { openWebPage } from '@/core/navigation/openSchema'
import { useAppState } from '@/core/page/useAppState'
import { ping } from '@/core/tracking/ping'
import { appendParams } from '@/core/util/urls'
import { useTapOnce } from '@/core/util/useTapOnce'
import { useArrival } from '@/page/network/module/ArriveTogether'
import { V7ModuleParts } from '@/page/network/module/V7ModuleParts'
import { type TabBanner, useFriendQuota } from '@/page/network/tab/blocks/useFriendQuota'

const { ModuleBlock, ActionText } = V7ModuleParts
const { Row, Words, Title } = makeParts(tokens => ({
  Row: touchable(
    { flexDirection: 'row', alignItems: 'center', gap: 4, height: 48, paddingHorizontal: 12 },
    { follows: { borderTopWidth: 1, borderTopColor: tokens['common-border'] } },
  ),
  Words: view({ flex: 1, pointerEvents: 'none' }),
  Title: text({ flex: 1, fontSize: 14, color: tokens['common-primary'] }),
}))

/**
 * Goes along to both destinations: as the params of the quota page and, by appendParams, in a
 * banner's url.
 */
const from = { from: 'network_tab' }

/** Says how many more friends the member may have for the asking, and what else goes on. */
export function FriendQuotaBanner() {
  const { tokens } = useTheme()
  const { text: words, otherList, isSettled, reload } = useFriendQuota()
  // A ref and not state, because nothing drawn depends on it and setting it needn't render again.
  const isAway = useRef(false)
  useArrival(!isSettled)
  useAppState({
    onForeground() {
      // Some may have been received by now.
      if (isAway.current) reload()
      // Cleared on every return, so one visit to the quota page leads to one reload, and a return
      // without a visit to none.
      isAway.current = false
    },
  })
  // Sets the mark before the page opens, so that it is in place by the time the member comes back.
  const goto = useTapOnce(() => {
    ping('network_tab_quota_banner_btn_click')
    isAway.current = true
    openNodePage('network/contact/get_quota', from, { title: '好友额度', data: '' })
  })
  // A banner without a title, or with an empty one, opens under the app's name, while its row
  // shows a general phrase instead.
  const openOtherPage = useTapOnce(({ id, url, title }: TabBanner) => {
    ping('network_tab_banner_click', { banner_id: id })
    openWebPage(appendParams(url, from), title || '栖栖', true, '')
  })
  // The quota text carries the whole block: without it the other banners aren't shown either, even
  // if there are some.
  if (!words) return null

  // One element serves all rows, which works because it has no state or props that differ by row.
  const arrow = <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
  return (
    <ModuleBlock>
      <Row activeOpacity={0.7} onPress={goto}>
        <Words>
          <MarkedText isInert text={words} fontSize={14} numberOfLines={1} />
        </Words>
        <ActionText>去领取</ActionText>
        {arrow}
      </Row>
      {otherList.map(banner => (
        <Row key={banner.id ?? banner.url} follows activeOpacity={0.7} onPress={() => openOtherPage(banner)}>
          <Title numberOfLines={1}>{banner.title || '精彩活动'}</Title>
          {arrow}
        </Row>
      ))}
    </ModuleBlock>
  )
}
