/*
 * Shows a right in a popup, loads its details and lets the member open it. RightSheet is the
 * frame; AskedDetails loads the record through askRight and hands it to RightDetails once
 * RecordLoader has it.
 */
import { PopupModal } from '@/components/overlay/PopupModal'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { useRecord } from '@/core/list/useRecord'
import { toast } from '@/core/message/toast'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import type { CreatorRight } from '@/page/content/creator/level/CreatorRight'
import { askRight, openRight } from '@/page/content/creator/right/askRight'
import { RightDetails } from '@/page/content/creator/right/RightDetails'

interface Props {
  businessType: number
  right: CreatorRight
  visible: boolean
  /**
   * The caller's turn to mark the right as opened: the button changes once a right with its status
   * set comes back in.
   */
  onOpened: () => void
  onClose: () => void
}

const { Body } = makeParts(() => ({ Body: view({ minHeight: 260, flexShrink: 1 }) }))

/** What a right brings, what it asks for, and the button that opens it. */
export const RightSheet = ({ right, visible, onClose, ...details }: Props) => (
  <PopupModal visible={visible} title={right.name} footer={null} onClose={onClose}>
    <Body>
      <AskedDetails {...details} right={right} onClose={onClose} />
    </Body>
  </PopupModal>
)

function AskedDetails({ businessType, right, onOpened, onClose }: Omit<Props, 'visible'>) {
  const { react_id } = usePageContext()
  // Loading and opening share this, so the button opens the very right whose details are shown.
  const asked = { businessType, id: right.id }
  const record = useRecord({ fetcher: askRight, filter: asked })
  const { isSending, send } = useSending(async () => {
    // If this throws, neither the toast nor onOpened is reached, so the caller hears only of a
    // right that was opened.
    await openRight(asked)
    toast('已开通')
    onOpened()
  })
  const use = () => {
    // The sheet is told to close before the next page opens, so it doesn't wait there when the
    // member comes back.
    onClose()
    openSchemaThrottle(react_id, screenRoute('CreatorSpreadFeeds'))
  }
  return (
    <RecordLoader record={record}>
      {data => <RightDetails right={right} data={data} isSending={isSending} onOpen={send} onUse={use} />}
    </RecordLoader>
  )
}
