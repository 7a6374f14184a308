/*
 * Lists the menu options held by the store in a popup and passes the chosen one to
 * `chooseDetailEntry`. The owner opens it by changing `opening`, and the popup is shown and hidden
 * through a ref, so the owner need not be told when it closes. What the menu offers is recorded in
 * `modalShow`.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { ScrollView } from 'react-native'
import { PopupModal } from '@/components/overlay/PopupModal'
import type { OverlayHandle } from '@/components/overlay/useOpen'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { menuTypes } from '@/page/content/anonymous/detail/detailMenu'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { chooseDetailEntry } from '@/page/content/anonymous/detail/menu/chooseDetailEntry'
import { contentFields, shortLivedField } from '@/page/content/anonymous/detail/menu/menuRecords'
import type { ReferendumStore } from '@/page/content/anonymous/detail/referendum/ReferendumStore'
import { UnwillList } from '@/page/post/bar/unwill/UnwillList'

interface Props {
  detailStore: GossipDetailStore
  referendumStore: ReferendumStore
  isCompanyCircle: boolean
  /** Another number opens the menu once more. */
  opening: number
  openGifts: () => void
}

/** What the member can do with an anonymous post, beside what stands under it. */
const GossipMenuPanel = observer(function GossipMenuPanel({ opening, ...page }: Props) {
  const context = usePageContext()
  // The effect below also runs on mount: an `opening` of 1 shows the popup as soon as the panel is
  // there, and 2 shows it again later.
  const panel = useRef<OverlayHandle>(null)
  const { detailStore, referendumStore, isCompanyCircle } = page
  const { menuOptions } = detailStore
  // biome-ignore lint/correctness/useExhaustiveDependencies: each opening counts
  useEffect(() => panel.current?.show(), [opening])

  const modalShow = () => {
    const { gossipData: post } = detailStore
    // Looks through the first group only. A menu without groups gives undefined, and then neither
    // the chat nor the gift is recorded.
    const offers = (type: number) => menuOptions[0]?.sub_items?.some(entry => entry.type === type)
    trackEvent('detail_page_menu_show', contentFields(post))
    if (offers(menuTypes.chat))
      trackEvent('gossip_detail.more.xiaozhitiao.show', { type: isCompanyCircle ? 'company' : 'content' })
    if (offers(menuTypes.gift)) trackEvent('content_detail.more.gift.show', shortLivedField(post))
    if (referendumStore.referendumGossip)
      trackEvent('gossip_detail.share_panel.referendum_pub_button.show', { circle_id: post.circles, gid: post.id })
  }
  return (
    <PopupModal ref={panel} title="更多" footer={null} modalShow={modalShow}>
      <ScrollView style={{ flexShrink: 1 }}>
        <UnwillList
          data={menuOptions}
          onClickItem={({ unwill, toast }) => {
            // The menu goes first, because several entries wait in `afterSheet` before they open
            // something of their own.
            panel.current?.hide()
            chooseDetailEntry(unwill, toast, { context, ...page })
          }}
        />
      </ScrollView>
    </PopupModal>
  )
})

/**
 * `GossipDetailMenu` loads this module with a bare `import()`, so the panel has to stay the
 * default export.
 */
export default GossipMenuPanel
