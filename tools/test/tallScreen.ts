import { Dimensions } from 'react-native'
import { vi } from 'vitest'

/** Lists begin with what fills the screen, and in tests nothing is scrolled: on this one they begin with more. */
export const tallScreen = () =>
  vi.spyOn(Dimensions, 'get').mockReturnValue({ ...Dimensions.get('window'), height: 2400 })
