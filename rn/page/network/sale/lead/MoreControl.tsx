/*
 * Shows the "more" icon and, after the first tap, a sheet that holds either the list of entries or
 * the question that one of them has put there. The state lives in `useModalContentState`; its
 * setters travel through `MoreCellList` into each cell, which is how a cell closes the sheet or
 * replaces its content.
 */
import { useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useModalContentState } from '@/page/member/piece/useModalContentState'
import { MoreCellList } from '@/page/network/sale/lead/MoreCellList'

type Props = Pick<Parameters<typeof MoreCellList>[0], 'cells' | 'contact' | 'my_card' | 'from'>

const { Place } = makeParts(() => ({
  Place: touchable({ alignItems: 'center', justifyContent: 'center', width: 44, height: 24 }),
}))

/** What else can be done about a lead, in a sheet. */
export function MoreControl(list: Props) {
  const { tokens } = useTheme()
  const { show_modal, destroy_with_hide, modal_content_level, child_modal_content_node, ...change } =
    useModalContentState()
  // Once true it stays true. A lead whose icon was never tapped mounts no popup, and a closed one
  // stays mounted with `visible` false.
  const [wasOpened, setOpened] = useState(false)
  const isAsking = modal_content_level === 'child'
  const open = () => {
    setOpened(true)
    // Goes back to the list before showing, or the sheet could reopen on the question asked last
    // time.
    if (destroy_with_hide) change.changeModalContentLeve('parent')
    change.changeShowModal(true)
  }
  return (
    <>
      <Place hitSlop={10} accessibilityLabel="更多" onPress={open}>
        <IconPicture kind="more-1" size={18} color={tokens['common-tertiary']} />
      </Place>
      {wasOpened ? (
        <PopupModal
          visible={show_modal}
          showTitle={!isAsking}
          title="更多"
          closable={!isAsking}
          footer={null}
          onClose={() => change.changeShowModal(false)}
        >
          {isAsking ? child_modal_content_node : <MoreCellList {...list} {...change} />}
        </PopupModal>
      ) : null}
    </>
  )
}
