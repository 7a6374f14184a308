/*
 * Confirms what was sent, in one of two forms. If the page below is already matching people there
 * is nowhere to go, so one button closes the popup; otherwise the member may go on to the people
 * of the first tag.
 */
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { type NetworkTag, openTag } from '@/page/network/tag/NetworkTag'

interface Props {
  visible: boolean
  /** The first tag of what was sent. */
  tag?: NetworkTag
  /** The page below shows whom it has found. */
  isMatching?: boolean
  onClose: () => void
}

const { Words } = makeParts(tokens => ({
  Words: text({
    paddingHorizontal: 32,
    paddingVertical: 20,
    fontSize: 15,
    lineHeight: 22,
    textAlign: 'center',
    color: tokens['common-secondary'],
  }),
}))

/** What the member looks for is known now. */
export function DemandSentPopup({ visible, tag = {}, isMatching, onClose }: Props) {
  const page = usePageContext()
  // Spread into the popup, so words, buttons and action change together. In the second case OK
  // opens the tag and closes the popup too, so it is not still open on the way back.
  const next = isMatching
    ? { singleBtn: true, okText: '我知道了' }
    : { okText: '先去看看', cancelText: '知道了', onOk: () => openTag(page, tag), closeAfterOk: true }
  return (
    <PopupModal {...next} visible={visible} title="需求已发布" showTitleLine={false} onClose={onClose}>
      <Words>
        {isMatching ? '正在按你的需求更新下面的人脉' : `合适的人会看到它，你也可以先认识「${tag.tag_text}」的人`}
      </Words>
    </PopupModal>
  )
}
