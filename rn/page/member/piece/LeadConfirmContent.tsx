/*
 * Draws the inside of a confirm sheet: a close mark, a title, a text, and a foot with tips and
 * buttons. Empty parts are left out. The answers are not handled here: texts and callbacks of the
 * buttons go on to the button row, and the caller hides the sheet when changeIsShow(false) reaches
 * it.
 */
import { CloseMark } from '@/components/overlay/CloseMark'
import { ModalButtonRow } from '@/components/overlay/ModalButtonRow'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

export interface ConfirmContentProps {
  title?: string
  text?: string
  /** Small and golden, above the buttons. */
  bottom_tips?: string
  /** None, one wide button, or two side by side. */
  button_length?: number
  ok_text?: string
  cancel_text?: string
  /** Each stands in the place of the closing. */
  clickOK?: () => void
  clickCancel?: () => void
  /**
   * When given, the close mark calls this alone and not changeIsShow, so hiding the sheet is then
   * up to the caller.
   */
  clickClose?: () => void
  changeIsShow?: (isShow: boolean) => void
}

/**
 * The title is bold only when a text follows, to set the two apart; a title alone keeps the normal
 * weight.
 */
const { Body, Title, Words, Foot, Tips } = makeParts((tokens, isDark) => ({
  Body: view({ paddingTop: 48, paddingBottom: 16, paddingHorizontal: 24 }),
  Title: text(
    { fontSize: 17, lineHeight: 24, textAlign: 'center', color: tokens['common-primary'] },
    { bold: { fontWeight: '500' } },
  ),
  Words: text({ marginTop: 8, fontSize: 14, lineHeight: 21, textAlign: 'center', color: tokens['common-secondary'] }),
  Foot: view({ gap: 12, marginTop: 24 }),
  Tips: text({ fontSize: 12, lineHeight: 17, textAlign: 'center', color: isDark ? '#EDCD9F' : '#AD6500' }),
}))

/** What a sheet asks, with up to two answers. */
export function LeadConfirmContent({
  title = '',
  text = '',
  bottom_tips = '',
  button_length = 0,
  clickClose,
  changeIsShow,
  ...buttons
}: ConfirmContentProps) {
  // The foot appears for tips or for buttons, so tips also show when button_length is 0.
  return (
    <Body>
      <CloseMark onPress={clickClose ?? (() => changeIsShow?.(false))} />
      {title ? (
        <Title accessibilityRole="header" bold={text !== ''}>
          {title}
        </Title>
      ) : null}
      {text ? <Words>{text}</Words> : null}
      {bottom_tips || button_length > 0 ? (
        <Foot>
          {bottom_tips ? <Tips>{bottom_tips}</Tips> : null}
          <ModalButtonRow button_length={button_length} changeIsShow={changeIsShow} {...buttons} />
        </Foot>
      ) : null}
    </Body>
  )
}
