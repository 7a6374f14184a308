import type { NativeView, SendEvent } from './nativeSide'

/** One open page, read and tapped through its native views. */
export class SurfacePage {
  constructor(
    private readonly roots: () => NativeView[],
    private readonly sendEvent: SendEvent,
    /** Ends its script, as the platform does once the page has gone. */
    readonly close: () => void,
  ) {}

  /** The texts on the page, from top to bottom. */
  get texts() {
    return this.all('RCTText').map(textOf).filter(Boolean)
  }

  /** The same without titles. */
  get content() {
    const bodies = this.all('RCTText').filter(({ props }) => props.accessibilityRole !== 'header')
    return bodies.map(textOf).filter(Boolean)
  }

  /** The addresses of the pictures on the page. */
  get pictures() {
    return this.all('RCTImageView').flatMap(({ props }) => (props.source as { uri: string }[]).map(({ uri }) => uri))
  }

  /** Whether it has a player or a web page, in which nothing ever begins here. */
  get holdsOthers() {
    return this.all('KTVideoView').length + this.all('RNCWebView').length > 0
  }

  /** What stands in no text view: the device refuses it. */
  get strayTexts() {
    const others = this.views().filter(({ name }) => name !== 'RCTText' && name !== 'RCTVirtualText')
    return others.flatMap(({ children }) => children.filter(({ name }) => name === 'RCTRawText')).map(textOf)
  }

  /** Whether a part of the page is still on its way. */
  get loading() {
    return (
      this.all('AndroidProgressBar').length > 0 ||
      this.views().some(({ props }) => props.accessibilityLabel === '加载中')
    )
  }

  /** Touches what has the text or the label. */
  tap(name: string | RegExp) {
    const wanted = (text: unknown) => (typeof name === 'string' ? text === name : name.test(String(text)))
    const found = this.views().find(
      view => (view.name === 'RCTText' && wanted(textOf(view))) || wanted(view.props.accessibilityLabel),
    )
    if (!found) throw new Error(`Nothing to tap is called ${name}. Texts: ${this.texts.join(' | ')}`)

    const touch = { identifier: 0, target: 0, pageX: 0, pageY: 0, locationX: 0, locationY: 0, timestamp: Date.now() }
    this.sendEvent(found.handle, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] })
    this.sendEvent(found.handle, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] })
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
