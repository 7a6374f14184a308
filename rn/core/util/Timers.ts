/** What is to happen later, unless whoever waits for it has closed by then. */
export class Timers {
  private readonly begun: ReturnType<typeof setTimeout>[] = []

  readonly later = (time: number, run: () => void) => {
    this.begun.push(setTimeout(run, time))
  }

  readonly clear = () => this.begun.forEach(clearTimeout)
}
