// The browser draws the platform's gradients under their proper name.
Object.defineProperty(CSSStyleDeclaration.prototype, 'experimental_backgroundImage', {
  configurable: true,
  get(this: CSSStyleDeclaration) {
    return this.getPropertyValue('background-image')
  },
  set(this: CSSStyleDeclaration, image: string) {
    this.setProperty('background-image', image)
  },
})
