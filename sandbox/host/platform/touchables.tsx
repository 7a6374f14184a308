import { Children, type CSSProperties, cloneElement, type ReactElement } from 'react'
import type { AccessibilityProps, Insets, TouchableOpacityProps, TouchableWithoutFeedbackProps } from 'react-native'
import { TouchableOpacity as WebOpacity, TouchableWithoutFeedback as WebWithoutFeedback } from 'react-native-web'

// The browser's touchables end where they are drawn, whatever their `hitSlop`.

/** Contained, so that what reaches beyond the end of a list does not make that longer. */
const frame: CSSProperties = { position: 'absolute', inset: 0, contain: 'layout' }

/** Takes the touches around a view. It lies under what the view holds. */
function Around({ slop }: { slop: number | Insets }) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop
  return (
    <span style={frame}>
      <span style={{ position: 'absolute', inset: `${-top}px ${-right}px ${-bottom}px ${-left}px` }} />
    </span>
  )
}

/** On the phone anything can be selected. The web says of a button that it is pressed, of an entry that it is current. */
function asOnTheWeb<Props extends AccessibilityProps>(props: Props) {
  const { accessibilityState, 'aria-selected': isSelected = accessibilityState?.selected, ...others } = props
  const role = props.role ?? props.accessibilityRole
  if (isSelected === undefined || role === 'tab') return props
  const state = { ...accessibilityState, selected: undefined }
  return { ...others, accessibilityState: state, [role === 'button' ? 'aria-pressed' : 'aria-current']: isSelected }
}

export const TouchableOpacity = ({ hitSlop, children, ...props }: TouchableOpacityProps) => (
  <WebOpacity {...asOnTheWeb(props)}>
    {hitSlop ? <Around slop={hitSlop} /> : null}
    {children}
  </WebOpacity>
)

export function TouchableWithoutFeedback({ hitSlop, children, ...props }: TouchableWithoutFeedbackProps) {
  const view = Children.only(children) as ReactElement<{ children?: React.ReactNode }>
  return (
    <WebWithoutFeedback {...asOnTheWeb(props)}>
      {hitSlop ? cloneElement(view, undefined, <Around slop={hitSlop} />, view.props.children) : view}
    </WebWithoutFeedback>
  )
}
