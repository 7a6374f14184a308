import { Component, Fragment, type ReactNode } from 'react'
import { DialogCard, type DialogCardButton } from '@/core/message/DialogCard'
import { DialogLayer } from '@/core/message/DialogLayer'

interface RootDialogOptions {
  /** No close control: only the buttons end the dialog. */
  hideClose?: boolean
  canceledOnTouchOutside?: boolean
  /** In the platform's modal, which lies above all pages. Otherwise pages can open above the dialog. */
  isUseOriginalModal?: boolean
  /** Called once the dialog is out of sight. */
  onHide?: () => void
}

interface Shown extends RootDialogOptions {
  id: number
  draw: (close: () => void) => ReactNode
}

interface State {
  shown?: Shown
  /** False while it fades away. */
  open: boolean
}

/** A page's own dialog. It stands beside the page, and is told by reference what to show. */
export class RootDialog extends Component<object, State> {
  override state: State = { open: false }
  mounted = false
  private lastId = 0

  override componentDidMount() {
    this.mounted = true
  }

  override componentWillUnmount() {
    this.mounted = false
  }

  show(title: string, content?: ReactNode, buttons: DialogCardButton[] = [], options: RootDialogOptions = {}) {
    this.open(options, close => (
      <DialogCard title={title} content={content} buttons={buttons} hideClose={options.hideClose} onClose={close} />
    ))
  }

  /** Shows the content alone, which ends the dialog itself through `hide`. */
  popup(content: ReactNode, options: RootDialogOptions = {}) {
    this.open(options, () => content)
  }

  hide() {
    this.setState({ open: false })
  }

  private open(options: RootDialogOptions, draw: Shown['draw']) {
    this.lastId += 1
    this.replace({ ...options, draw, id: this.lastId })
  }

  private replace(next?: Shown) {
    let gone: Shown | undefined
    this.setState(
      ({ shown, open }) => {
        // Another one was shown while the last faded away.
        if (!next && open) return null
        gone = shown
        return { shown: next, open: Boolean(next) }
      },
      () => gone?.onHide?.(),
    )
  }

  override render() {
    const { shown, open } = this.state
    if (!shown) return null
    const { id, draw, hideClose, canceledOnTouchOutside, isUseOriginalModal } = shown
    // A button may have shown the next dialog, which then stays.
    const close = () => this.setState(state => (state.shown === shown ? { open: false } : null))
    return (
      <DialogLayer
        open={open}
        id={id}
        inModal={isUseOriginalModal}
        onTouchOutside={canceledOnTouchOutside ? close : undefined}
        onBack={hideClose ? undefined : close}
        onGone={() => this.replace()}
      >
        <Fragment key={id}>{draw(close)}</Fragment>
      </DialogLayer>
    )
  }
}
