/*
 * Shows a title and a list of paragraphs in a popup with a single button. It holds no state: with
 * no `onOk` given, the button closes like the cross does, and both reach the caller as
 * `onPressClose`, who then has to turn `visible` off.
 */
import type { StyleProp, TextStyle } from 'react-native'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text } from '@/components/parts/Part'

interface Props {
  visible?: boolean
  /** The cross, the button, the mask and the back button. */
  onPressClose?: () => void
  title?: string
  content?: readonly string[]
  bottomBtnLabel?: string
  showRightCloseIcon?: boolean
  /**
   * Of the title's text, unlike the prop of the same name on `PopupModal`, which styles the row
   * around it.
   */
  titleStyle?: StyleProp<TextStyle>
  contentStyle?: StyleProp<TextStyle>
}

const { Title, Paragraphs, Paragraph } = makeParts(tokens => ({
  Title: text({ fontSize: 17, fontWeight: '600', color: tokens['common-primary'] }),
  Paragraphs: scrollView({ flexShrink: 1, paddingHorizontal: 24 }),
  Paragraph: text({ marginBottom: 8, fontSize: 15, lineHeight: 22, color: tokens['common-secondary'] }),
}))

/** A longer explanation. What does not fit scrolls. */
export const ParagraphModal = ({
  visible = false,
  onPressClose,
  title = '',
  content = [],
  bottomBtnLabel = '我知道了',
  showRightCloseIcon = true,
  titleStyle,
  contentStyle,
}: Props) => (
  <PopupModal
    visible={visible}
    title={
      title === '' ? null : (
        <Title accessibilityRole="header" style={titleStyle}>
          {title}
        </Title>
      )
    }
    titleStyle={anyHeight}
    showTitleLine={false}
    closable={showRightCloseIcon}
    singleBtn
    okText={bottomBtnLabel}
    onClose={onPressClose}
  >
    <Paragraphs>
      {content.map((paragraph, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the texts have nothing else of their own
        <Paragraph key={index} style={contentStyle}>
          {paragraph}
        </Paragraph>
      ))}
    </Paragraphs>
  </PopupModal>
)

/**
 * Replaces the fixed height of 52 of the title's row. The title is passed as an element, which the
 * popup does not cut to one line as it does a string, so the row has to grow with it.
 */
const anyHeight = { height: 'auto', minHeight: 52 } as const
