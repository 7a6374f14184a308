/*
 * Gives two style sets for the two faces of one form. What they have in common is made once in
 * `shared` and spread into both, so a change there moves the form being filled in and its result
 * alike. Inputs and their counter belong to the first set, card text and the rejection tip to the
 * second.
 */
import { StyleSheet } from 'react-native'
import { color } from '@/components/theme/palette'

/**
 * Worn by a Text, not a box: the line height of 40 gives the height, and a radius of 20, half of
 * it, makes the ends round. Side padding and colours come from `btn` and `btnDisable`.
 */
const button = {
  alignSelf: 'center',
  overflow: 'hidden',
  marginTop: 32,
  borderRadius: 20,
  textAlign: 'center',
  fontSize: 14,
  lineHeight: 40,
  fontWeight: '500',
} as const
/**
 * `as const` keeps '400' a literal; widened to string it would not pass as a font weight.
 */
const tip = { lineHeight: 17, fontWeight: '400', fontSize: 12 } as const
/**
 * Has no colour: `textCreateTip` adds grey, `textRejectTip` red.
 */
const closingTip = { ...tip, marginTop: 12, marginBottom: 8, textAlign: 'center' } as const

const shared = StyleSheet.create({
  roleBox: { flexDirection: 'row', alignItems: 'center', marginTop: 16 },
  roleLine: { width: 0.5, height: 100, backgroundColor: color.gray_200 },
  contentBox: { marginHorizontal: 16 },
  firstCard: { marginTop: 9 },
  card: { marginTop: 24 },
  contentContainer: { paddingBottom: 30 },
  descContentWrapper: { minHeight: 104 },
  textTip: { ...tip, marginTop: 8, marginLeft: 16, color: color.gray_600 },
  btn: { ...button, paddingHorizontal: 36, color: color.gray_000, backgroundColor: '#1963FF' },
  btnDisable: { ...button, paddingHorizontal: 29, color: color.gray_400, backgroundColor: color.gray_200 },
  textCreateTip: { ...closingTip, color: color.gray_600 },
  titleBox: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  textTitle: {
    flexShrink: 1,
    textAlign: 'center',
    fontSize: 18,
    lineHeight: 25,
    fontWeight: 'bold',
    color: color.gray_900,
  },
  titleIcon: { width: 16, height: 16, marginLeft: 3 },
  titleButton: {
    overflow: 'hidden',
    width: 52,
    height: 28,
    borderRadius: 14,
    textAlign: 'center',
    fontSize: 12,
    lineHeight: 28,
    fontWeight: 'bold',
    color: color.gray_900,
    backgroundColor: color.gray_000,
  },
  textRelateContent: {
    marginTop: 8,
    marginHorizontal: 16,
    fontSize: 13,
    lineHeight: 18,
    fontWeight: '500',
    color: '#3d3d3d',
  },
})

/** A form with two roles: while a member fills it in, and what came of it. */
export const RoleFormStyles = {
  createStyles: {
    ...shared,
    ...StyleSheet.create({
      textInput: { flex: 1, padding: 0, fontSize: 14, fontWeight: '400', color: color.gray_900 },
      numberTip: { marginLeft: 15, fontSize: 12, lineHeight: 16, color: color.gray_600 },
    }),
  },
  displayStyles: {
    ...shared,
    ...StyleSheet.create({
      textCardContent: { fontSize: 14, lineHeight: 20, fontWeight: '400', color: color.gray_700 },
      textRejectTip: { ...closingTip, color: color.red_600 },
    }),
  },
}

export const { createStyles, displayStyles } = RoleFormStyles
