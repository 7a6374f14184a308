import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { PaneState } from '@/components/tab/PaneState'
import { InView } from '@/core/exposure/InView'

interface Props {
  isActive: boolean
  children: ReactNode
}

/** Fills its place, or keeps what it holds as it is, unseen and at rest. */
export const Pane = ({ isActive, children }: Props) => (
  <View style={isActive ? styles.shown : styles.hidden}>
    <PaneState isActive={isActive}>
      <InView mode="host">{children}</InView>
    </PaneState>
  </View>
)

const styles = StyleSheet.create({ shown: { flex: 1 }, hidden: { display: 'none' } })
