import { makeObservable, observableRef, runInAction } from 'mobx'
import type { Overlay } from './Overlay'

/** What the device draws over the pages. */
export class Overlays {
  /** The last lies on top. */
  shown: readonly Overlay[] = []
  /** A new record each time, so that the same text shows again. */
  toast?: { text: string }
  progress?: { text: string }
  /** How high the keyboard stands; 0 while there is none. */
  keyboard = 0

  constructor() {
    makeObservable(this, {
      shown: observableRef,
      toast: observableRef,
      progress: observableRef,
      keyboard: observableRef,
    })
  }

  show(overlay: Overlay) {
    this.set({ shown: [...this.shown, overlay] })
  }

  /** Closes the overlay, then answers. */
  close(overlay: Overlay, answer?: () => void) {
    if (!this.shown.includes(overlay)) return
    this.set({ shown: this.shown.filter(other => other !== overlay) })
    answer?.()
  }

  /** The back button, or a tap beside it. Answers whether anything lay over the pages. */
  cancel() {
    if (this.progress) {
      this.set({ progress: undefined })
      return true
    }
    const top = this.shown.at(-1)
    if (top && !(top.kind === 'dialog' && top.mustAnswer)) this.close(top, top.onCancel)
    return Boolean(top)
  }

  set(changes: Partial<Pick<Overlays, 'shown' | 'toast' | 'progress' | 'keyboard'>>) {
    runInAction(() => Object.assign(this, changes))
  }
}
