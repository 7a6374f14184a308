import { useEffect, useRef } from 'react'
import { ScrollView } from 'react-native'
import { PopupModal } from '@/components/overlay/PopupModal'
import type { OverlayHandle } from '@/components/overlay/useOpen'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useRecord } from '@/core/list/useRecord'
import { UnwillList } from '@/page/post/bar/unwill/UnwillList'
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'

export interface MenuChoice {
  unwill: UnwillEntry
  toast?: string
}

interface Props {
  /** Another number opens the menu once more. */
  opening: number
  getMenuOptions: () => Promise<readonly UnwillEntry[] | undefined>
  onShow: () => void
  /** The menu is on its way out. */
  onChoose: (choice: MenuChoice) => void
}

/** The menu of a content's page, in groups. The server says what there is. */
export function DetailMenuSheet({ opening, getMenuOptions, onShow, onChoose }: Props) {
  const panel = useRef<OverlayHandle>(null)
  // Asked for anew each time: the member may have collected the post meanwhile.
  const menu = useRecord({ fetcher: getMenuOptions, filter: opening })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each opening counts
  useEffect(() => panel.current?.show(), [opening])
  const choose = (choice: MenuChoice) => {
    panel.current?.hide()
    onChoose(choice)
  }
  return (
    <PopupModal ref={panel} title="更多" footer={null} modalShow={onShow}>
      <RecordLoader record={menu} emptyText="暂时没有可用的操作" wrapperStyle={loader}>
        {groups => (
          <ScrollView style={{ flexShrink: 1 }}>
            <UnwillList data={groups} onClickItem={choose} />
          </ScrollView>
        )}
      </RecordLoader>
    </PopupModal>
  )
}

/** About as high as the menu that follows. */
const loader = { minHeight: 420 }
