import { mapValues, omitBy, pickBy } from 'es-toolkit'
import type { ComponentProps, ComponentRef, ComponentType, ElementType, Ref } from 'react'
import {
  Animated,
  Image,
  type ImageStyle,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { useComingImage } from '@/components/image/KTImage'
import { boldStyle } from '@/components/scale/boldStyle'
import { type KTTouchableOpacity, useTouchableProps } from '@/components/touch/KTTouchableOpacity'
import { Touchable } from '@/components/touch/Touchable'
import { withDefaultStyle } from '@/core/theme/Text'

/**
 * Styles that lie over a part's own while the property of their name is set. One that depends on the property's value is
 * a function of it: `{ active: { opacity: 1 }, width: (width: number) => ({ width }) }`.
 */
type Variants<Style> = Record<string, Style | ((value: never) => Style)>

/** Handed on to the component, or the same as a style. */
type Harmless = 'disabled' | 'width' | 'height'

/** No other variant reaches the component: named like one of its properties, it would keep that from it. */
type Free<Varied, Props> = Varied &
  (string extends keyof Props ? unknown : { [Name in Exclude<keyof Props, Harmless>]?: never })

/** A component with its style. */
export interface Part<Props, Varied> {
  base: ComponentType<Props>
  style: object
  variants?: Varied
  /** What it takes where its caller gives none. */
  props?: Partial<Props>
  /** Makes of all that a part is given what its base takes. Cheaper than a component between the two. */
  useProps?: (props: Props) => Props
}

/** What a part takes beside the properties of its base. */
export type VariantProps<Varied> = {
  [Name in keyof Varied]?: Varied[Name] extends (value: infer Value) => unknown ? Value : unknown
}

type PropsOf<Base extends ElementType> = Omit<ComponentProps<Base>, 'ref'> & { ref?: Ref<ComponentRef<Base>> }
type StyleOf<Props> = Props extends { style?: StyleProp<infer Style extends object> } ? Style : never

// biome-ignore lint/complexity/noBannedTypes: a part without variants takes no further properties
type None = {}

/** A part of any component that takes a `style`. */
export const part = <Props extends object, Varied extends Variants<StyleOf<Props>> = None>(
  base: ComponentType<Props>,
  style: StyleOf<Props>,
  variants?: Free<Varied, Props>,
): Part<Props, Varied> => ({
  base,
  style: made(style),
  variants: variants && (mapValues(variants, made) as object as Varied),
})

/** Made once: the browser would translate it again for each drawing. */
const made = <Style>(style: Style): Style =>
  typeof style === 'function' ? style : (StyleSheet.create({ style: style as object }).style as Style)

export const view = <Varied extends Variants<ViewStyle> = None>(
  style: ViewStyle,
  variants?: Free<Varied, PropsOf<typeof View>>,
) => part<PropsOf<typeof View>, Varied>(View, style, variants)

export const text = <Varied extends Variants<TextStyle> = None>(
  style: TextStyle,
  variants?: Free<Varied, PropsOf<typeof Text>>,
): Part<PropsOf<typeof Text>, Varied> => ({
  ...part<PropsOf<typeof Text>, Varied>(
    Text,
    halfBold(style),
    variants && (mapValues(variants, halfBold) as object as Varied),
  ),
  useProps: withDefaultStyle,
})

/** The app's font has no half-bold letters on Android: they would come out as regular ones. */
const halfBold = <Style extends Variants<TextStyle>[string]>(style: Style): Style =>
  'fontWeight' in style && style.fontWeight === '600' ? { ...style, fontWeight: boldStyle('600') } : style

export const image = <Varied extends Variants<ImageStyle> = None>(
  style: ImageStyle,
  variants?: Free<Varied, PropsOf<typeof Image>>,
) => part<PropsOf<typeof Image>, Varied>(Image, style, variants)

/** A picture of the network. */
export const netImage = <Varied extends Variants<ImageStyle> = None>(
  style: ImageStyle,
  variants?: Free<Varied, PropsOf<typeof Image>>,
): Part<PropsOf<typeof Image>, Varied> => ({ ...image(style, variants), useProps: useComingImage })

export const touchable = <Varied extends Variants<ViewStyle> = None>(
  style: ViewStyle,
  variants?: Free<Varied, PropsOf<typeof KTTouchableOpacity>>,
): Part<PropsOf<typeof KTTouchableOpacity>, Varied> => ({
  ...part<PropsOf<typeof KTTouchableOpacity>, Varied>(Touchable, style, variants),
  useProps: useTouchableProps,
})

/** Its padding lies around the content: one of the scroll view itself would hide the content's end on Android. */
export const scrollView = <Varied extends Variants<ViewStyle> = None>(
  style: ViewStyle,
  variants?: Free<Varied, PropsOf<typeof ScrollView>>,
): Part<PropsOf<typeof ScrollView>, Varied> => ({
  ...part<PropsOf<typeof ScrollView>, Varied>(ScrollView, omitBy(style, isPadding), variants),
  props: { contentContainerStyle: pickBy(style, isPadding) },
})

/** The same for what lies side by side. */
export const scrollRow = <Varied extends Variants<ViewStyle> = None>(
  style: ViewStyle,
  variants?: Free<Varied, PropsOf<typeof ScrollView>>,
): Part<PropsOf<typeof ScrollView>, Varied> => {
  const part = scrollView<Varied>(style, variants)
  return { ...part, props: { ...part.props, horizontal: true, showsHorizontalScrollIndicator: false } }
}

const isPadding = (_value: unknown, name: PropertyKey) => String(name).startsWith('padding')

/** Its caller gives the animated styles. */
export const animatedView = <Varied extends Variants<ViewStyle> = None>(
  style: ViewStyle,
  variants?: Free<Varied, PropsOf<typeof Animated.View>>,
): Part<PropsOf<typeof Animated.View>, Varied> => ({ base: Animated.View, style, variants })
