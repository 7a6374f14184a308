import { type ReactNode, type RefObject, use } from 'react'
import {
  type AccessibilityRole,
  type LayoutChangeEvent,
  Pressable,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native'
import { type ExposureRecord, sendExposure } from '@/core/exposure/exposureRecord'
import type { Box } from '@/core/exposure/intersections'
import { Marker } from '@/core/exposure/Marker'
import { isTouchable, TapListener } from '@/core/exposure/TapListener'
import { TrackScopeContext } from '@/core/exposure/TrackScope'
import { useInView } from '@/core/exposure/useInView'
import { usePageContext } from '@/core/page/PageContext'

export interface ExposureTrackerProps extends ExposureRecord {
  /** Unless false, each time that the content comes into view is recorded; with `once`, the first. */
  exposure?: boolean
  once?: boolean
  /** The key of the row that it stands in. */
  exposureKey?: string
  /** Unless false, each tap on the content is recorded. */
  click?: boolean
  /** Draws a view of its own around the content, which takes the style and tells of its layout. */
  wrap?: boolean
  style?: StyleProp<ViewStyle>
  onLayout?: (event: LayoutChangeEvent) => void
  /** Is told its place in the window. */
  onLayoutMeasured?: (place: Box) => void
  onShow?: () => void
  /** Makes it the touchable, when the content is none. */
  onPress?: () => void
  /** "none" when there are touchables further below, whose taps it hears too. */
  accessibilityRole?: AccessibilityRole
  children?: ReactNode
}

/** Records when its content is seen and when it is tapped. */
export function ExposureTracker(props: ExposureTrackerProps) {
  const { exposure = true, once, exposureKey = '', click = true, onShow, onPress, children, ...record } = props
  const page = usePageContext()
  const scope = use(TrackScopeContext)

  const show = () => {
    if (exposure) sendExposure('show', record, page, scope)
    onShow?.()
  }
  const view = useInView({
    inviewKey: exposureKey,
    once,
    // Several trackers may stand in one row.
    memory: exposureKey && [exposureKey, record.event ?? record.eventName, record.object].join(' '),
    onShow: exposure || onShow ? show : undefined,
  })

  const tap = () => {
    // The record first: the page that the tap opens names it as the way there.
    if (click) sendExposure('click', record, page, scope)
    onPress?.()
  }
  return (
    <Frame {...props} view={view} onPress={onPress && !isTouchable(children) ? tap : undefined}>
      <TapListener onTap={click || onPress ? tap : undefined}>{children}</TapListener>
    </Frame>
  )
}

interface FrameProps extends ExposureTrackerProps {
  view: RefObject<View | null>
}

function Frame({ accessibilityRole = 'button', onPress, view, wrap, ...frame }: FrameProps) {
  const { style, onLayout, onLayoutMeasured, children } = frame
  if (!wrap && !onPress) return <Marker ref={view}>{children}</Marker>

  const tellPlace = (event: LayoutChangeEvent) => {
    onLayout?.(event)
    view.current?.measureInWindow((x, y, width, height) => onLayoutMeasured?.({ x, y, width, height }))
  }
  const own = { ref: view, style, onLayout: onLayoutMeasured ? tellPlace : onLayout, children }
  return onPress ? <Pressable {...own} accessibilityRole={accessibilityRole} onPress={onPress} /> : <View {...own} />
}
