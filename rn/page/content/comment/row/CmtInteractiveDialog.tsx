import { Fragment, useRef, useState } from 'react'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { image, scrollView, text, touchable } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import { type CommentMenuItem, commentMenuOf } from '@/page/content/comment/row/parts/commentMenu'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

interface Props {
  visible: boolean
  onClose: () => void
  /** The menu in groups. */
  oModalData: unknown
  /** What the comment stands under, for the record of the choice. Without it none is kept. */
  oContent?: { id?: number | string }
  /** 1: a post. */
  contentType?: number
  cmtId?: CommentRecord['id']
  /** How the server came to show the comment. */
  commentDebugInfo?: unknown
  /** Gets the chosen item before the dialog closes. */
  onOptionPressBeforeDismiss?: (item: CommentMenuItem) => void
  /** The dialog has gone: with the chosen item, or without a choice. */
  onDismissCallback?: (item?: CommentMenuItem) => void
}

const { Items, GroupName, Item, Icon, Name } = makeParts(tokens => ({
  Items: scrollView({ flexShrink: 1, paddingVertical: 8 }),
  GroupName: text({ paddingVertical: 8, paddingHorizontal: 16, fontSize: 13, color: tokens['common-tertiary'] }),
  Item: touchable({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, height: 52 }),
  Icon: image({ width: 20, height: 20 }),
  Name: text({ fontSize: 16, color: tokens['common-primary'] }, { warns: { color: tokens['common-red'] } }),
}))

/** What can be done with a comment, after a long press. */
export function CmtInteractiveDialog(props: Props) {
  const { visible, onClose, oModalData, onOptionPressBeforeDismiss, onDismissCallback } = props
  const { react_id } = usePageContext()
  const chosen = useRef<CommentMenuItem>(undefined)
  const [opened, open] = useState<CommentMenuItem>()
  const groups = opened ? [opened] : commentMenuOf(oModalData)
  const recordChoice = ({ text, type = text }: CommentMenuItem) => {
    const { oContent, contentType: content_type, cmtId: cmtid, commentDebugInfo: debug_info } = props
    if (!oContent) return
    const about = { fid: oContent.id, content_type, cmtid, debug_info }
    logV2(react_id, 'feed_feeddetails_comments_menu_click', { rn: 1, ...about, type })
  }
  const choose = (item: CommentMenuItem) => {
    if (item.options?.length) return open(item)
    recordChoice(item)
    chosen.current = item
    onOptionPressBeforeDismiss?.(item)
    onClose()
  }
  const dismiss = () => {
    const item = chosen.current
    chosen.current = undefined
    open(undefined)
    onDismissCallback?.(item)
  }
  return (
    <PopupModal
      visible={visible}
      showTitle={false}
      closable={false}
      footer={null}
      onClose={onClose}
      onDismiss={dismiss}
    >
      <Items>
        {groups.map(({ text: group, options = [] }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: groups may lack a name
          <Fragment key={index}>
            {group ? <GroupName>{group}</GroupName> : null}
            {options.map(item => (
              <Item key={item.text} onPress={() => choose(item)}>
                {item.icon ? <Icon source={{ uri: item.icon }} /> : null}
                <Name warns={item.text === '删除'}>{item.text}</Name>
                {item.icon_suffix ? <Icon source={{ uri: item.icon_suffix }} /> : null}
              </Item>
            ))}
          </Fragment>
        ))}
      </Items>
    </PopupModal>
  )
}
