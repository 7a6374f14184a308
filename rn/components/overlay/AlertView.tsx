/*
 * Draws a notice from a title, a text and one button, leaving out whichever of the two texts is
 * empty. A long text scrolls while the button stays in view below it. Without a title, the text
 * takes over the role of header, so that a screen reader still finds one.
 */
import { Button } from '@/components/button/Button'
import { dialogTitle, dialogWords } from '@/components/overlay/dialogTexts'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'

interface Props {
  title?: string
  content?: string
  okText?: string
  onOk?: () => void
}

const { AlertWrapperView, AlertTitleText, Scroll, AlertContentText } = makeParts(tokens => ({
  AlertWrapperView: view({ flexShrink: 1, alignItems: 'center', gap: 8, paddingHorizontal: 16 }),
  AlertTitleText: dialogTitle(tokens),
  Scroll: scrollView({ flexGrow: 0 }),
  AlertContentText: dialogWords(tokens, { paddingHorizontal: 16 }),
}))

/** A notice with one button, for a `PopupModal` without a footer. */
export const AlertView = ({ title = '', content = '', okText = '确定', onOk }: Props) => (
  <AlertWrapperView>
    {title !== '' && <AlertTitleText accessibilityRole="header">{title}</AlertTitleText>}
    {content !== '' && (
      <Scroll>
        <AlertContentText accessibilityRole={title === '' ? 'header' : undefined}>{content}</AlertContentText>
      </Scroll>
    )}
    <Button type="button_xl_block_blue_round" onClick={onOk} style={button}>
      {okText}
    </Button>
  </AlertWrapperView>
)

/**
 * Read only when the view is drawn, so it may stand below the component.
 */
const button = { alignSelf: 'center', width: '90%', marginTop: 16 } as const
