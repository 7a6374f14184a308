// The page of the tests has no size, and so would nothing that the app measures by its screen. It asks once, when it is
// first loaded: this module comes before it.
Object.defineProperties(document.documentElement, {
  clientWidth: { configurable: true, value: 375 },
  clientHeight: { configurable: true, value: 812 },
})

export {}
