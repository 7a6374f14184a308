/*
 * Draws up to two buttons, cancel before OK, and closes the popup through `changeIsShow` unless a
 * button has its own handler. `button_length` settles the look, whereas the labels settle which
 * buttons appear. The two are not compared, so a caller has to keep them in step.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

interface Props {
  /** How many buttons the popup asks for. */
  button_length?: number
  /**
   * An empty label leaves its button out, whatever `button_length` says.
   */
  cancel_text?: string
  ok_text?: string
  /** Each stands in the place of the closing. */
  clickCancel?: () => void
  clickOK?: () => void
  /**
   * Called with false by a button that has no handler of its own.
   */
  changeIsShow?: (isShow: boolean) => void
}

const { Buttons } = makeParts(() => ({
  Buttons: view({
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    rowGap: 12,
    paddingHorizontal: 16,
  }),
}))

/** The buttons under the text of a popup. */
export function ModalButtonRow({
  button_length = 0,
  cancel_text = '',
  ok_text = '',
  clickCancel,
  clickOK,
  changeIsShow,
}: Props) {
  // Zero is also the default, so labels alone draw nothing.
  if (button_length === 0) return null

  // A count of 1 gives `button_xl_block_gray_round` for cancel, and 2 gives
  // `button_l_exact_gray_round`.
  const look = button_length > 1 ? 'l_exact' : 'xl_block'
  // Returns the click handler; anything that is not a function counts as no handler and leads to
  // the closing.
  const press = (own?: () => void) => () => (typeof own === 'function' ? own() : changeIsShow?.(false))
  return (
    <Buttons>
      {cancel_text === '' ? null : (
        <Button
          key="modal_cancel_button"
          type={`button_${look}_gray_round`}
          style={button_length === 1 && wide}
          onClick={press(clickCancel)}
        >
          {cancel_text}
        </Button>
      )}
      {ok_text === '' ? null : (
        <Button
          key="modal_ok_button"
          type={`button_${look}_black_round`}
          style={button_length > 1 ? apart : wide}
          onClick={press(clickOK)}
        >
          {ok_text}
        </Button>
      )}
    </Buttons>
  )
}

const apart = { marginLeft: 23 }
const wide = { flexGrow: 1 }
