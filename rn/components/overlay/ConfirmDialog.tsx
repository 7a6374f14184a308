/*
 * Fills a `PopupModal` with an optional title and either a scrolling text or the caller's
 * children. It keeps no state of its own: the caller sets `visible` and clears it again when
 * `onRequestClose` is called, which serves as both the cancel and the close handler. The button
 * handlers and the styles pass straight through to the modal.
 */
import type { ReactNode } from 'react'
import { dialogTitle, dialogWords } from '@/components/overlay/dialogTexts'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'

interface Props {
  visible?: boolean
  /**
   * Left empty, no title is drawn, and `contentText` takes over the role of header for screen
   * readers.
   */
  title?: string
  /** Stands in the place of the children. */
  contentText?: string
  children?: ReactNode
  okText?: string
  /**
   * Falls back to `onRequestClose`, so that without it confirming does the same as closing. Once
   * given, it is passed alone, and the caller has to clear `visible` in it.
   */
  onOk?: () => void
  onRequestClose?: () => void
  singleBtn?: boolean
}

const { Container, Title, Content, Scroll, ContentText } = makeParts(tokens => ({
  Container: view({ flexShrink: 1, paddingHorizontal: 32, paddingBottom: 32 }),
  Title: dialogTitle(tokens, { marginBottom: 8, fontWeight: 'bold' }),
  Content: view({ flexShrink: 1 }),
  Scroll: scrollView({ flexGrow: 0 }),
  ContentText: dialogWords(tokens, { alignSelf: 'center', textAlign: 'auto' }),
}))

/** Says something, or asks whether to go on. */
export const ConfirmDialog = ({
  visible = false,
  title = '',
  contentText = '',
  children,
  okText = '我知道了',
  onRequestClose,
  onOk = onRequestClose,
  singleBtn = false,
}: Props) => (
  <PopupModal
    visible={visible}
    titleStyle={low}
    showTitleLine={false}
    singleBtn={singleBtn}
    okText={okText}
    onOk={onOk}
    onCancel={onRequestClose}
    onClose={onRequestClose}
    okButtonStyle={blue}
    okButtonContainerStyle={aside}
    cancelButtonContainerStyle={left}
  >
    <Container>
      {title !== '' && <Title accessibilityRole="header">{title}</Title>}
      {contentText === '' ? (
        <Content>{children}</Content>
      ) : (
        <Scroll>
          <ContentText accessibilityRole={title === '' ? 'header' : undefined}>{contentText}</ContentText>
        </Scroll>
      )}
    </Container>
  </PopupModal>
)

// Holds the cross alone.
const low = { height: 40 }
/**
 * `as const` keeps 'auto' a literal; widened to string it would no longer fit the style types.
 */
const blue = { width: 'auto', backgroundColor: '#1963FF' } as const
const aside = { paddingHorizontal: 42 }
// As far from the edge as the other button, and as wide.
const left = { paddingLeft: 42, paddingRight: 0 }
