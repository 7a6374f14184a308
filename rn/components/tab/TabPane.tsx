import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { PaneState } from '@/components/tab/PaneState'
import { InView } from '@/core/exposure/InView'

interface Props {
  isActive: boolean
  /** Drops what it holds while another pane is shown. Else that stays as it is. */
  destroyInactiveTabPane?: boolean
  children: ReactNode
}

/** One of several panes in the same place. What it holds is first drawn when it is first shown. */
export function TabPane({ isActive, destroyInactiveTabPane = false, children }: Props) {
  const [wasDrawn, setDrawn] = useState(isActive)
  const isDrawn = isActive || (wasDrawn && !destroyInactiveTabPane)
  if (isDrawn !== wasDrawn) setDrawn(isDrawn)
  if (!isDrawn) return null

  return (
    <View style={isActive ? styles.shown : styles.hidden}>
      <PaneState isActive={isActive}>
        <InView mode="host">{children}</InView>
      </PaneState>
    </View>
  )
}

const styles = StyleSheet.create({ shown: { flex: 1 }, hidden: { display: 'none' } })
