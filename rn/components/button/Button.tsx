/*
 * Draws a button whose measures and colours come from its type and the theme. `buttonLook` turns
 * these two into styles, `useTouchableProps` wraps the handler with the throttle, and a local flag
 * drives the pressed look. Inside the frame stands at most one thing before the label: a ring, a
 * given element or a named icon, in that order of precedence.
 */
import { cloneElement, type ReactElement, type ReactNode, type Ref, useState } from 'react'
import { type StyleProp, TouchableWithoutFeedback, View, type ViewStyle } from 'react-native'
import type { ButtonType } from '@/components/button/ButtonType'
import { beforeLabel, buttonLook, ringAlone } from '@/components/button/buttonLook'
import { IconPicture } from '@/components/icon/IconPicture'
import { type IconKind, iconPictures } from '@/components/icon/iconPictures'
import { LoadingIcon } from '@/components/loader/LoadingIcon'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useTouchableProps } from '@/components/touch/KTTouchableOpacity'

interface Props {
  /**
   * Points at the frame, the outermost view.
   */
  ref?: Ref<View>
  type?: ButtonType
  children?: ReactNode
  /** Wins over `onPress`. */
  onClick?: () => void
  onPress?: () => void
  /**
   * Stops presses and selects the disabled look, frame, icon and label alike.
   */
  disabled?: boolean
  /** What it was pressed for is on its way. */
  sending?: boolean
  /** Puts a ring in the icon's place; without an icon it is a large dark one. Presses still go through. */
  loading?: boolean
  /**
   * A named icon gets its size and colour from the look. An element is cloned with its `style`
   * replaced, so whatever it set there is lost.
   */
  icon?: IconKind | ReactElement<{ style?: object }>
  style?: StyleProp<ViewStyle>
  /** Of the pressed look. */
  activeOpacity?: number
  /** Milliseconds until the pressed look shows, and for which it stays. */
  hoverStartTime?: number
  hoverStayTime?: number
  /** After a press, further ones within this many milliseconds are ignored. */
  pressThrottle?: number
}

/**
 * May shrink, so that a long text is cut off inside the frame and doesn't push past it.
 */
const { Label } = makeParts(() => ({ Label: text({ fontWeight: '600', flexShrink: 1 }) }))

/**
 * Defaults are worked out from left to right and some read earlier props: `onClick` has to come
 * after `onPress`, and `loading` and `icon` after `sending`. They apply to `undefined` only, so
 * `loading={false}` beside `sending` leaves out the ring and shows the 'loading' icon as a
 * picture.
 */
export function Button({
  ref,
  type = 'default',
  children,
  onPress,
  onClick = onPress,
  disabled = false,
  sending = false,
  loading = sending,
  icon = sending ? 'loading' : undefined,
  style,
  activeOpacity = 0.75,
  hoverStartTime = 20,
  hoverStayTime = 70,
  pressThrottle,
}: Props) {
  const look = buttonLook(type, useTheme())
  // The touchable has no pressed look of its own, so the button keeps track of it.
  const [isHover, setHover] = useState(false)
  // `onClick` already stands for `onPress` where only that was given.
  const { onPress: press } = useTouchableProps({ pressThrottle, onPress: onClick })
  const iconColor = disabled ? look.icon.disabledColor : look.icon.color
  // The disabled look comes before the pressed one. Being last in the style list below, it also
  // beats the caller's `style`.
  const state = (disabled && look.disabled) || (isHover && { opacity: activeOpacity })

  // The ring is tinted only if there is an icon; alone it keeps its own colour and the style
  // `ringAlone`.
  return (
    <TouchableWithoutFeedback
      accessibilityRole="button"
      aria-busy={loading}
      disabled={disabled}
      hitSlop={look.hitSlop}
      delayPressIn={hoverStartTime}
      delayPressOut={hoverStayTime}
      onPressIn={() => setHover(true)}
      onPressOut={() => setHover(false)}
      onPress={press}
    >
      <View ref={ref} style={style || state ? [look.frame, style, state] : look.frame}>
        {loading ? (
          <LoadingIcon
            source={iconPictures.loading}
            tintColor={icon && iconColor}
            style={icon ? look.ring : ringAlone}
          />
        ) : typeof icon === 'object' ? (
          cloneElement(icon, { style: beforeLabel })
        ) : icon ? (
          <View style={beforeLabel}>
            <IconPicture kind={icon} size={look.icon.size} color={iconColor} />
          </View>
        ) : null}
        <Label numberOfLines={1} style={disabled ? look.disabledLabel : look.label}>
          {children}
        </Label>
      </View>
    </TouchableWithoutFeedback>
  )
}
