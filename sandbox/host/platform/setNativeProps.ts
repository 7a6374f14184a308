import { StyleSheet, type TextInputProps } from 'react-native'
import { StyleSheet as WebStyleSheet } from 'react-native-web'

type DomStyle = (styles: object[]) => [className: string, inline?: object]

// The web version gives each view a `setNativeProps` that does nothing, which this does not let it.
Object.defineProperty(HTMLElement.prototype, 'setNativeProps', {
  configurable: true,
  set() {},
  get(this: HTMLElement) {
    return ({ style, ...props }: TextInputProps & { text?: string }) => {
      const [, inline] = (WebStyleSheet as unknown as DomStyle)([{ ...StyleSheet.flatten(style) }])
      Object.assign(this.style, inline)
      if (this instanceof HTMLInputElement && props.text !== undefined) this.value = props.text
    }
  },
})
