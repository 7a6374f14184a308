import { type ReactNode, useRef, useState } from 'react'
import { Button } from '@/components/button/Button'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { Settling } from '@/components/touch/Settling'

interface Props {
  /** Above the title. */
  picture?: ReactNode
  title?: string
  words?: string
  /** Below the words. */
  children?: ReactNode
  okText?: string
  /** Runs once the sheet has gone, so that it can open a page. */
  onOk?: () => void
  cancelText?: string
  onCancel?: () => void
  /** It was closed without a choice. */
  onClose?: () => void
  modalShow?: () => void
  /** It has gone, whatever was pressed. */
  onHide?: () => void
}

const { Scroll, Title, Words, Buttons } = makeParts(tokens => ({
  Scroll: scrollView({ flexGrow: 0, paddingHorizontal: 32, paddingBottom: 8 }),
  Title: text(
    { fontSize: 18, fontWeight: '600', lineHeight: 26, textAlign: 'center', color: tokens['common-primary'] },
    { below: { marginTop: 16 } },
  ),
  Words: text({ marginTop: 8, fontSize: 14, lineHeight: 21, textAlign: 'center', color: tokens['common-secondary'] }),
  Buttons: view({ gap: 8, paddingTop: 16, paddingBottom: 8, paddingHorizontal: 32 }),
}))

/** Offers something once: it is open as long as it is drawn, until the member has decided. */
export function OfferSheet(props: Props) {
  const {
    picture,
    title,
    words,
    children,
    okText = '我知道了',
    onOk,
    cancelText,
    onCancel,
    onClose,
    modalShow,
    onHide,
  } = props
  const [isOpen, setOpen] = useState(true)
  const chosen = useRef<() => void>(undefined)
  const choose = (choice?: () => void) => {
    chosen.current = choice
    setOpen(false)
  }
  return (
    <Settling>
      <PopupModal
        visible={isOpen}
        titleStyle={low}
        modalShow={modalShow}
        onClose={() => choose(onClose)}
        onDismiss={() => {
          onHide?.()
          chosen.current?.()
        }}
        footer={
          <Buttons>
            <Button type="button_xl_block_blue_round" onClick={() => choose(onOk)}>
              {okText}
            </Button>
            {cancelText ? (
              <Button type="button_xl_block_gray_round" onClick={() => choose(onCancel)}>
                {cancelText}
              </Button>
            ) : null}
          </Buttons>
        }
      >
        <Scroll>
          {picture}
          {title ? (
            <Title below={Boolean(picture)} accessibilityRole="header">
              {title}
            </Title>
          ) : null}
          {words ? <Words>{words}</Words> : null}
          {children}
        </Scroll>
      </PopupModal>
    </Settling>
  )
}

// Holds the cross alone.
const low = { height: 40 }
