import { Dimensions } from 'react-native'

const sideRoom = 12
const gap = 8

/** Of the row that holds both columns. */
export const columnsStyle = { alignItems: 'flex-start', gap, paddingHorizontal: sideRoom } as const

export const getColumnWidth = () => (Dimensions.get('window').width - 2 * sideRoom - gap) / 2
