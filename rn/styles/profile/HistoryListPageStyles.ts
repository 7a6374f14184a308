import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { DEVICE_HEIGHT } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/** A grey page with a white list, light in either theme. */
export const { Wrapper } = makeParts(() => ({
  Wrapper: view({ flex: 1, minHeight: DEVICE_HEIGHT, backgroundColor: color.gray_100 }),
}))

const HistoryListPageStyles = StyleSheet.create({
  flatList: {
    flex: 1,
    paddingTop: 8,
    paddingHorizontal: 8,
    // Room for a bar at the bottom.
    paddingBottom: 70,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: color.gray_000,
  },
  historyTitle: { flexDirection: 'row', alignItems: 'center', height: 34 },
  historyTitleText: { fontSize: 14, color: color.gray_900 },
})

export default HistoryListPageStyles
