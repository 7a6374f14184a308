import { StyleSheet, type TextInputProps } from 'react-native'
import { StyleSheet as WebStyleSheet } from 'react-native-web'

type DomStyle = (styles: object[]) => [className: string, inline?: object]

/** The phone's own parts, and the modals of the page, lie outside of what the platform knows as its views. */
const isOfPage = (view: HTMLElement) => view.parentElement?.closest('.page') && !view.matches('.modals')

// The web version gives each view a `setNativeProps` that does nothing, which this does not let it.
Object.defineProperty(HTMLElement.prototype, 'setNativeProps', {
  configurable: true,
  set() {},
  get(this: HTMLElement) {
    return ({ style, importantForAccessibility, ...props }: TextInputProps & { text?: string }) => {
      const [, inline] = (WebStyleSheet as unknown as DomStyle)([{ ...StyleSheet.flatten(style) }])
      Object.assign(this.style, inline)
      if (importantForAccessibility && isOfPage(this))
        this.toggleAttribute('inert', importantForAccessibility === 'no-hide-descendants')
      if (this instanceof HTMLInputElement && props.text !== undefined) this.value = props.text
    }
  },
})
