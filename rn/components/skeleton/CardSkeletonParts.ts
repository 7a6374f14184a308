/*
 * Holds the styled pieces from which the card skeleton is built, with plain bars that take the
 * full width unless told otherwise.
 */
import { Dimensions } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

/**
 * The 60 is the wrapper's padding of 30 on both sides: 315 in a window of 375. Read once, when the
 * module loads.
 */
const fullWidth = Dimensions.get('window').width - 60

export const CardSkeletonParts = makeParts(tokens => ({
  SkeletonWrapper: view(
    { flex: 1, width: '100%', marginTop: 56, paddingHorizontal: 30 },
    { type: (type: string) => (type === 'card' ? { marginTop: 37, paddingHorizontal: 12 } : {}) },
  ),
  TopArea: view({ flexDirection: 'row' }),
  ViewContainer: view({ flex: 1 }),
  SkeletonItem: view(
    {
      width: fullWidth,
      maxWidth: '100%',
      height: 14,
      marginBottom: 18,
      borderRadius: 20,
      backgroundColor: tokens['common-border'],
    },
    {
      // Zero counts as not given, here and for the margin below: a `marginBottom` of 0 gives 18.
      width: (width: number) => ({ width: width || fullWidth }),
      marginBottom: (marginBottom: number) => ({ marginBottom: marginBottom || 18 }),
    },
  ),
  RoundShape: view({ width: 55, height: 55, borderRadius: 30, backgroundColor: tokens['common-border'] }),
}))
