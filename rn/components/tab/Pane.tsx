import type { ReactNode, Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { PaneState } from '@/components/tab/PaneState'
import { InView } from '@/core/exposure/InView'

interface Props {
  ref?: Ref<View>
  isActive: boolean
  children: ReactNode
}

/** Fills its place, or keeps what it holds as it is, unseen and at rest. */
export const Pane = ({ ref, isActive, children }: Props) => (
  <View ref={ref} style={isActive ? styles.shown : styles.hidden}>
    <PaneState isActive={isActive}>
      <InView mode="host">{children}</InView>
    </PaneState>
  </View>
)

const styles = StyleSheet.create({ shown: { flex: 1 }, hidden: { display: 'none' } })
