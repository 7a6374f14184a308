import { makeObservable, observable, runInAction } from 'mobx'

/** What the tab opens by itself, the first ones first. */
const order = ['team', 'notice', 'moving', 'popup'] as const
type StartDialog = (typeof order)[number]

/** One that sinks away must be gone before the next one rises. */
const pause = 400

/** One after another: what comes while another is open waits for its turn. */
export class StartDialogs {
  shown?: StartDialog = undefined
  private readonly waiting = new Set<StartDialog>()
  private timer?: ReturnType<typeof setTimeout>

  constructor() {
    makeObservable(this, { shown: observable })
  }

  readonly offer = (dialog: StartDialog) => {
    this.waiting.add(dialog)
    this.showNext()
  }

  /** The one that was shown has been closed. */
  readonly release = () => {
    runInAction(() => (this.shown = undefined))
    if (this.timer) return
    this.timer = setTimeout(() => {
      this.timer = undefined
      this.showNext()
    }, pause)
  }

  readonly close = () => {
    clearTimeout(this.timer)
    this.timer = undefined
    this.waiting.clear()
  }

  private showNext() {
    if (this.shown || this.timer) return
    const next = order.find(dialog => this.waiting.has(dialog))
    if (!next) return
    this.waiting.delete(next)
    runInAction(() => (this.shown = next))
  }
}
