import type { NativeView, SendEvent } from './nativeSide'

/** One open page, read and tapped through its native views. */
export class SurfacePage {
  constructor(
    private readonly roots: () => NativeView[],
    private readonly sendEvent: SendEvent,
  ) {}

  /** The texts on the page, from top to bottom. */
  get texts() {
    return this.all('RCTText').map(textOf).filter(Boolean)
  }

  /** The addresses of the pictures on the page. */
  get pictures() {
    return this.all('RCTImageView').flatMap(({ props }) => props.src as { uri: string }[])
  }

  /** Whether a part of the page is still on its way. */
  get loading() {
    return (
      this.all('AndroidProgressBar').length > 0 ||
      this.views().some(({ props }) => props.accessibilityLabel === '加载中')
    )
  }

  tap(text: string) {
    const found = this.all('RCTText').find(view => textOf(view) === text)
    if (!found) throw new Error(`No text ${text} among: ${this.texts.join(' | ')}`)
    const touch = {
      identifier: 0,
      target: found.handle,
      pageX: 1,
      pageY: 1,
      locationX: 1,
      locationY: 1,
      timestamp: Date.now(),
    }
    for (const [type, touches] of [
      ['topTouchStart', [touch]],
      ['topTouchEnd', []],
    ] as const) {
      this.sendEvent(found.handle, type, { ...touch, touches, changedTouches: [touch] })
    }
  }

  private all(name: string) {
    return this.views().filter(view => view.name === name)
  }

  private views(within = this.roots()): NativeView[] {
    return within.flatMap(view => [view, ...this.views(view.children)])
  }
}

const textOf = (view: NativeView): string =>
  view.name === 'RCTRawText' ? String(view.props.text) : view.children.map(textOf).join('')
