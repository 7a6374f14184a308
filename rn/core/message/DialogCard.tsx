import { type ReactNode, useRef } from 'react'
import { Image, ScrollView, TouchableOpacity, View } from 'react-native'
import { dialogTexts } from '@/core/message/dialogLook'
import { makeStyles } from '@/core/theme/makeStyles'
import { Text } from '@/core/theme/Text'
import { themes } from '@/core/theme/Theme'
import cross from '@/resource/kit/icon/close.png'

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
  // The second tap of a double tap finds it on its way out.
  const isAnswered = useRef(false)
  const press = ({ onPress, noClose }: DialogCardButton) => {
    if (isAnswered.current) return
    onPress?.()
    if (noClose) return
    isAnswered.current = true
    onClose()
  }

  return (
    <View
      style={[styles.card, !hideClose && styles.closable]}
      role="alertdialog"
      aria-label={title || (typeof content === 'string' ? content : undefined)}
    >
      {title ? <Text style={styles.title}>{title}</Text> : null}
      {typeof content === 'string' ? (
        <ScrollView style={styles.scroll} alwaysBounceVertical={false}>
          <Text style={title ? styles.words : styles.alone}>{content}</Text>
        </ScrollView>
      ) : (
        content
      )}
      {buttons.length > 0 && (
        <View style={styles.foot}>
          <View style={styles.buttons}>
            {buttons.map((button, index) => {
              const isMain = index === buttons.length - 1
              return (
                <TouchableOpacity
                  key={button.text}
                  style={[styles.button, isMain && styles.main, buttons.length > 2 && styles.whole]}
                  accessibilityRole="button"
                  onPress={() => press(button)}
                >
                  <Text style={[styles.label, isMain && styles.mainLabel]} numberOfLines={1}>
                    {button.text}
                  </Text>
                </TouchableOpacity>
              )
            })}
          </View>
        </View>
      )}
      {!hideClose && (
        <TouchableOpacity style={styles.close} accessibilityRole="button" accessibilityLabel="关闭" onPress={onClose}>
          <Image source={cross} style={styles.cross} />
        </TouchableOpacity>
      )}
    </View>
  )
}

const useStyles = makeStyles(tokens => ({
  card: {
    width: 300,
    maxWidth: '84%',
    maxHeight: '80%',
    overflow: 'hidden',
    paddingTop: 24,
    borderRadius: 16,
    backgroundColor: tokens['bg-card'],
  },
  closable: { paddingTop: 40 },
  title: { paddingHorizontal: 24, ...dialogTexts(tokens).title },
  scroll: { flexGrow: 0 },
  words: { paddingTop: 8, paddingHorizontal: 24, ...dialogTexts(tokens).words },
  alone: {
    paddingHorizontal: 24,
    fontSize: 15,
    lineHeight: 24,
    textAlign: 'center',
    color: tokens['common-primary'],
  },
  // The device takes a button's share from what lies around the row: that must not be wider.
  foot: { padding: 24 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  // Two stand side by side, unless their labels are too long for that.
  button: {
    flexGrow: 1,
    minWidth: '45%',
    maxWidth: '100%',
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 22,
    backgroundColor: tokens['tag-gray-bg'],
  },
  whole: { minWidth: '100%' },
  // The lighter blue of dark mode is for text: white on it is hard to read.
  main: { backgroundColor: themes.light.tokens['common-blue'] },
  label: { fontSize: 14, fontWeight: '600', color: tokens['common-primary'] },
  mainLabel: { color: tokens['common-text-white'] },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 0.3,
  },
  cross: { width: 14, height: 14, tintColor: tokens['common-primary'] },
}))
