/*
 * Stacks an optional tip, a wrapping row of buttons and an optional limit line in a fragment, so
 * the pieces become direct children of whatever holds them. Each press goes straight to the
 * caller's handler; nothing is kept here.
 */
import { StyleSheet, View } from 'react-native'
import { color } from '@/components/theme/palette'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { Text } from '@/core/theme/Text'
import { listTip } from '@/styles/content/listTip'

interface Action {
  label: string
  onPress: () => void
}

interface Props {
  tip?: string
  /**
   * Labels serve as React keys, so two buttons in one bar must not share one.
   */
  buttons: Action[]
  /** What the member has left, or may not do. */
  limit?: string
  /** A way on, at the end of the limit. */
  link?: Action
}

/** Small white buttons in a row, between a tip and a limit. */
export default function LimitBar({ tip, buttons, limit, link }: Props) {
  // An empty tip or limit counts as none. The link is nested in the limit's text, so it flows on
  // after the last word, and is drawn only when there is a limit.
  return (
    <>
      {tip ? <Text style={styles.tip}>{tip}</Text> : null}
      <View style={styles.bar}>
        {buttons.map(({ label, onPress }) => (
          <KTTouchableOpacity key={label} style={styles.barBtn} onPress={onPress}>
            <Text style={styles.barBtnText}>{label}</Text>
          </KTTouchableOpacity>
        ))}
      </View>
      {limit ? (
        <Text style={styles.limit}>
          {limit}
          {link ? (
            <Text accessibilityRole="link" style={styles.limitBtn} onPress={link.onPress}>
              {link.label}
            </Text>
          ) : null}
        </Text>
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  tip: listTip,
  bar: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  barBtn: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 52,
    height: 28,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: color.gray_000,
  },
  barBtnText: { fontSize: 12, color: color.gray_900 },
  limit: {
    paddingHorizontal: 16,
    paddingBottom: 12,
    textAlign: 'center',
    fontSize: 12,
    lineHeight: 17,
    color: color.gray_700,
  },
  limitBtn: { fontWeight: 'bold', color: color.blue_700 },
})
