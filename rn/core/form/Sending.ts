import { HeldState } from '@/core/list/HeldState'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { leavingPages } from '@/core/navigation/goBack'

/** What the taps of a page send, one at a time. */
export class Sending extends HeldState<{ isSending: boolean }> {
  constructor(private readonly react_id: string) {
    super({ isSending: false })
  }

  /** Does nothing while something is on its way, or once the page is on its way out. A failure is a toast. */
  readonly run = async <Answer>(action: () => Answer) => {
    if (this.state.isSending || this.isLeaving()) return
    this.change({ isSending: true })
    try {
      return await action()
    } catch (error) {
      toast_error_handler(error)
    } finally {
      if (!this.isLeaving()) this.change({ isSending: false })
    }
  }

  private isLeaving() {
    return leavingPages().has(this.react_id)
  }
}
