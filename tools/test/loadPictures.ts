// The page of the tests loads no pictures. Whoever waits for one, such as the frame of a picture to share, would wait for good.
const { prototype } = HTMLImageElement
const src = Object.getOwnPropertyDescriptor(prototype, 'src')

Object.defineProperty(prototype, 'src', {
  ...src,
  set(this: HTMLImageElement, address: string) {
    src?.set?.call(this, address)
    if (!address.startsWith('data:')) this.dispatchEvent(new Event('load'))
  },
})

export {}
