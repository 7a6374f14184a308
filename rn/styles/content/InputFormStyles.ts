import { StyleSheet } from 'react-native'

/** A form of one long text: title, box, tip and button. All colours are the screen's. */
const InputFormStyles = StyleSheet.create({
  wrapper: {},
  inputWrapper: { width: '100%', minHeight: 104, padding: 12, borderRadius: 8 },
  input: { padding: 0, fontSize: 14, lineHeight: 20, textAlignVertical: 'top' },
  textTitle: { marginBottom: 12, fontSize: 16, lineHeight: 22 },
  textTip: { marginTop: 8, fontSize: 12, lineHeight: 17 },
  btn: {
    alignSelf: 'center',
    overflow: 'hidden',
    width: 128,
    height: 44,
    marginTop: 24,
    borderRadius: 22,
    textAlign: 'center',
    fontSize: 13,
    lineHeight: 44,
    fontWeight: 'bold',
  },
})

export { InputFormStyles, InputFormStyles as styles }
