/*
 * Supplies theme-aware parts for a form-like item: title row, description, footer, dividing line
 * and a message row. The message parts share one fixed warning colour, while the rest take their
 * colours from the theme.
 */
import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'

/**
 * Used for the message text, its icon and the line under it, so the three change together. It
 * stays the same in every theme.
 */
const warning = '#FFA408'

export const itemStyle = makeParts(tokens => {
  // Both dividing lines share this width and style and differ in colour alone, so swapping one for
  // the other moves nothing. The const assertion keeps 'solid' a literal type, as a border style
  // requires.
  const line = { borderBottomWidth: StyleSheet.hairlineWidth, borderStyle: 'solid' } as const
  // Shared by the title and the description, to keep them the same size and colour.
  const letters = { fontSize: 14, color: tokens['common-secondary'] }
  return {
    container: view({ paddingVertical: 16 }),
    splitLine: view({ ...line, borderColor: tokens['common-border'] }),
    operationContainer: view({}),
    selectionTitle: view({ flexDirection: 'row', alignItems: 'center' }),
    selectionTitleText: text({ flex: 1, ...letters }),
    footer: view({ marginTop: 12 }),
    footerText: text({ fontSize: 12, color: tokens['common-tertiary'] }),
    descriptionContainer: view({ flexDirection: 'row', flexWrap: 'wrap', marginTop: 16 }),
    descriptionText: text(letters),
    messageContainer: view({ flexDirection: 'row', alignItems: 'center', paddingVertical: 6 }),
    messageText: text({ flexShrink: 1, fontSize: 12, color: warning }),
    splitLineWithMessage: view({ ...line, borderColor: warning }),
    iconStyle: image({ width: 10, height: 10, marginRight: 5, tintColor: warning }),
  }
})
