import { Children, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { PaneState } from '@/components/tab/PaneState'
import { InView } from '@/core/exposure/InView'

interface Props {
  /** One condition for each child: the first that holds shows its own. A single one chooses between two children. */
  match: unknown
  children?: ReactNode
}

/** Shows one of its children. The others stay as they are, and rest. */
export function MatchSwitch({ match, children }: Props) {
  const conditions: readonly unknown[] = Array.isArray(match) ? match : [match, true]
  const shown = conditions.findIndex(Boolean)
  return (
    <View style={styles.shown}>
      {Children.map(children, (child, place) => (
        <View style={place === shown ? styles.shown : styles.hidden}>
          <PaneState isActive={place === shown}>
            <InView mode="host">{child}</InView>
          </PaneState>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ shown: { flex: 1 }, hidden: { display: 'none' } })
