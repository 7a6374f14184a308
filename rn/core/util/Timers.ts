/** What is to happen later, unless whoever waits for it has closed by then. */
export class Timers {
  private readonly begun: ReturnType<typeof setTimeout>[] = []
  private isOver = false

  /** An answer that comes after the end begins nothing any more. */
  readonly later = (time: number, run: () => void) => {
    if (!this.isOver) this.begun.push(setTimeout(run, time))
  }

  readonly clear = () => {
    this.isOver = true
    this.begun.forEach(clearTimeout)
  }
}
