import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

/** The thin line between the rows or the cards of a list. */
export const { SeparatorLine1 } = makeParts(tokens => ({
  SeparatorLine1: view({ height: StyleSheet.hairlineWidth, backgroundColor: tokens['common-border'] }),
}))
