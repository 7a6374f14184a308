import { cloneElement, type ReactElement } from 'react'
import type { AccessibilityRole, GestureResponderEvent } from 'react-native'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'

type Press = (event: GestureResponderEvent) => void

interface Props {
  /** An app route or a web address. An empty one opens nothing, and leaves the press to what lies around. */
  href?: string
  /** Comes before the target opens, and may prevent that. */
  onPress?: Press
  /** False: the child takes the press itself, without a box around it, such as a run inside a text. */
  wrap?: boolean
  children: ReactElement<{ onPress?: Press; accessibilityRole?: AccessibilityRole }>
}

/** Makes its child a link. */
export function HrefLink({ href, onPress, wrap = true, children }: Props) {
  const context = usePageContext()
  if (!href && !onPress) return children

  const press: Press = event => {
    onPress?.(event)
    // Not with an empty one: what the handler opens a moment later would count as a second tap.
    if (href && !event.defaultPrevented) openSchemaThrottle(context, href)
  }
  if (!wrap) return cloneElement(children, { accessibilityRole: 'link', onPress: press })
  return (
    <KTTouchableOpacity accessibilityRole="link" activeOpacity={0.8} onPress={press}>
      {children}
    </KTTouchableOpacity>
  )
}
