import { Children, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Pane } from '@/components/tab/Pane'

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
    <View style={styles.frame}>
      {Children.map(children, (child, place) => (
        <Pane isActive={place === shown}>{child}</Pane>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ frame: { flex: 1 } })

export default MatchSwitch
