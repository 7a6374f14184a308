import {
  cloneElement,
  createContext,
  isValidElement,
  type ReactElement,
  type ReactNode,
  use,
  useRef,
  useState,
} from 'react'
import { Pressable, TouchableHighlight, TouchableOpacity, TouchableWithoutFeedback } from 'react-native'

/** Whom a touchable tells of each tap. */
export const TapContext = createContext<(() => void) | undefined>(undefined)

type Touchable = ReactElement<{ onPress?: (...args: unknown[]) => unknown }>

/** These take the touch even without a press of their own. */
const touchables: unknown[] = [Pressable, TouchableHighlight, TouchableOpacity, TouchableWithoutFeedback]

export const isTouchable = (child: ReactNode): child is Touchable =>
  isValidElement<Touchable['props']>(child) && (Boolean(child.props.onPress) || touchables.includes(child.type))

interface Props {
  /** Without it, taps go to whoever listens further out. */
  onTap?: () => void
  children: ReactNode
}

/** Hears of each tap on the touchable that it holds, or else on those further below. */
export function TapListener({ onTap, children }: Props) {
  const outer = use(TapContext)
  const latest = useRef(onTap)
  latest.current = onTap
  const [tell] = useState(() => () => latest.current?.())
  // Always with the context around them: the children keep their state when the listening begins or ends.
  if (!onTap || !isTouchable(children)) return <TapContext value={onTap ? tell : outer}>{children}</TapContext>

  const { onPress } = children.props
  const press = (...args: unknown[]) => {
    tell()
    return onPress?.(...args)
  }
  return <TapContext value={undefined}>{cloneElement(children, { onPress: press })}</TapContext>
}
