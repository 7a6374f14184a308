import type { ComponentProps, ComponentRef, ComponentType, ElementType, Ref } from 'react'
import { Image, type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/text/Text'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'

/** A component with its style, and styles that lie over it while the property of their name is set. */
export interface Part<Props, Variant extends string> {
  base: ComponentType<Props>
  style: object
  variants?: Record<Variant, object>
}

type PropsOf<Base extends ElementType> = Omit<ComponentProps<Base>, 'ref'> & { ref?: Ref<ComponentRef<Base>> }
type StyleOf<Props> = Props extends { style?: StyleProp<infer Style extends object> } ? Style : never

/** A part of any component that takes a `style`. */
export const part = <Props extends object, Variant extends string = never>(
  base: ComponentType<Props>,
  style: StyleOf<Props>,
  variants?: Record<Variant, StyleOf<Props>>,
): Part<Props, Variant> => ({
  base,
  style: StyleSheet.create({ style }).style,
  variants: variants && StyleSheet.create(variants),
})

export const view = <Variant extends string = never>(style: ViewStyle, variants?: Record<Variant, ViewStyle>) =>
  part<PropsOf<typeof View>, Variant>(View, style, variants)

export const text = <Variant extends string = never>(style: TextStyle, variants?: Record<Variant, TextStyle>) =>
  part<PropsOf<typeof Text>, Variant>(Text, style, variants)

export const image = <Variant extends string = never>(style: ImageStyle, variants?: Record<Variant, ImageStyle>) =>
  part<PropsOf<typeof Image>, Variant>(Image, style, variants)

export const touchable = <Variant extends string = never>(style: ViewStyle, variants?: Record<Variant, ViewStyle>) =>
  part<PropsOf<typeof KTTouchableOpacity>, Variant>(KTTouchableOpacity, style, variants)
