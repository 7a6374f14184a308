const names = {
  experimental_backgroundImage: 'background-image',
  experimental_backgroundSize: 'background-size',
}

// The browser draws the platform's gradients under their proper names.
for (const [name, own] of Object.entries(names)) {
  Object.defineProperty(CSSStyleDeclaration.prototype, name, {
    configurable: true,
    get(this: CSSStyleDeclaration) {
      return this.getPropertyValue(own)
    },
    set(this: CSSStyleDeclaration, value: string) {
      this.setProperty(own, value)
    },
  })
}
