/*
 * Passes the reference from useInView to a real View when there is a style to carry, and otherwise
 * to a Marker, which adds no box to the layout.
 */
import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Marker } from '@/core/exposure/Marker'
import { useInView } from '@/core/exposure/useInView'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'

interface Props {
  show_pings?: readonly string[] | null
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Fires the server's pings once, when what it holds is first seen. */
export function ShowPingView({ show_pings, style, children }: Props) {
  const { react_id } = usePageContext()
  // As text the pings compare by content: a new array of the same ones does not restart the
  // watching.
  const view = useInView({ once: true, memory: String(show_pings), onShow: () => logSchema(react_id, show_pings) })
  return style ? (
    <View ref={view} style={style}>
      {children}
    </View>
  ) : (
    <Marker ref={view}>{children}</Marker>
  )
}
