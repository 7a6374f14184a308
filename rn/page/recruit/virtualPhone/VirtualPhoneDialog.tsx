/*
 * Lays a title and a line of text into a popup with one button, and hands each way of answering to
 * its own callback.
 */
import { dialogTitle, dialogWords } from '@/components/overlay/dialogTexts'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

interface Props {
  /**
   * Nothing here sets it back after a tap: the owner does that in its callbacks.
   */
  show: boolean
  title?: string
  subTitle?: string
  btnText?: string
  onBtnClick?: () => void
  onMaskClick?: () => void
  onCloseIcon?: () => void
}

/**
 * The gap of 8 shows only between title and words, so one of them alone leaves no empty space.
 */
const { Texts, Title, Words } = makeParts(tokens => ({
  Texts: view({ gap: 8, paddingHorizontal: 32, paddingVertical: 12 }),
  Title: dialogTitle(tokens),
  Words: dialogWords(tokens),
}))

/** Asks whether to call somebody, where the host has no dialog for it. */
export const VirtualPhoneDialog = ({ show, title, subTitle, btnText, onBtnClick, onMaskClick, onCloseIcon }: Props) => (
  <PopupModal
    visible={show}
    showTitleLine={false}
    singleBtn
    okText={btnText}
    onOk={onBtnClick}
    onClose={onCloseIcon}
    onPressMask={onMaskClick}
  >
    <Texts>
      {title ? <Title accessibilityRole="header">{title}</Title> : null}
      {subTitle ? <Words>{subTitle}</Words> : null}
    </Texts>
  </PopupModal>
)
