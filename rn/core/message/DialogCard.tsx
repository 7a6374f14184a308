import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { makeStyles } from '@/core/theme/makeStyles'

export interface DialogCardButton {
  text: string
  onPress?: () => void
  /** The dialog stays when it is pressed. */
  noClose?: boolean
}

interface Props {
  title: string
  content?: ReactNode
  buttons: DialogCardButton[]
  hideClose?: boolean
  onClose: () => void
}

/** A titled message with its buttons. The last one stands out. */
export function DialogCard({ title, content, buttons, hideClose, onClose }: Props) {
  const styles = useStyles()
  const stacked = buttons.length > 2

  return (
    <View style={styles.card} role="alertdialog" aria-label={title}>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      {typeof content === 'string' ? (
        <ScrollView style={styles.scroll} alwaysBounceVertical={false}>
          <Text style={[styles.message, !title && styles.alone]}>{content}</Text>
        </ScrollView>
      ) : (
        content
      )}
      <View style={[styles.buttons, !stacked && styles.row, buttons.length > 0 && styles.ruled]}>
        {buttons.map(({ text, onPress, noClose }, index) => (
          <TouchableOpacity
            key={text}
            style={[styles.button, !stacked && styles.beside, index > 0 && (stacked ? styles.below : styles.next)]}
            accessibilityRole="button"
            onPress={() => {
              onPress?.()
              if (!noClose) onClose()
            }}
          >
            <Text style={[styles.label, index === buttons.length - 1 && styles.main]} numberOfLines={1}>
              {text}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
      {!hideClose && (
        <TouchableOpacity
          style={styles.close}
          accessibilityRole="button"
          accessibilityLabel="关闭"
          hitSlop={8}
          onPress={onClose}
        >
          <View style={[styles.stroke, styles.falling]} />
          <View style={[styles.stroke, styles.rising]} />
        </TouchableOpacity>
      )}
    </View>
  )
}

const line = StyleSheet.hairlineWidth

const useStyles = makeStyles(tokens => ({
  card: {
    width: 300,
    maxWidth: '84%',
    maxHeight: '80%',
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: tokens['bg-card'],
  },
  title: {
    paddingTop: 24,
    paddingHorizontal: 44,
    fontSize: 18,
    fontWeight: '600',
    lineHeight: 26,
    textAlign: 'center',
    color: tokens['common-primary'],
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
  message: {
    paddingTop: 12,
    paddingHorizontal: 24,
    fontSize: 15,
    lineHeight: 22,
    textAlign: 'center',
    color: tokens['common-secondary'],
  },
  alone: { paddingTop: 28, color: tokens['common-primary'] },
  buttons: { marginTop: 24 },
  row: { flexDirection: 'row' },
  ruled: { borderTopWidth: line, borderColor: tokens['common-border'] },
  button: { height: 52, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
  beside: { flex: 1 },
  next: { borderLeftWidth: line, borderColor: tokens['common-border'] },
  below: { borderTopWidth: line, borderColor: tokens['common-border'] },
  label: { fontSize: 16, color: tokens['common-secondary'] },
  main: { fontWeight: '600', color: tokens['common-blue'] },
  close: {
    position: 'absolute',
    top: 12,
    right: 12,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  stroke: { position: 'absolute', width: 16, height: 1.5, borderRadius: 1, backgroundColor: tokens['common-tertiary'] },
  falling: { transform: [{ rotate: '45deg' }] },
  rising: { transform: [{ rotate: '-45deg' }] },
}))
