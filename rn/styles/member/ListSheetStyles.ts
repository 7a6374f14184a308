import { FlatList } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { isIphoneX } from '@/core/device/screen'

const free = isIphoneX() ? 88 : 68

/** A list on a sheet that lies over the end of what stands above it. It ends above the keyboard. */
export const ListSheetStyles = makeParts((tokens, isDark) => ({
  Main: view({
    flex: 1,
    marginTop: -scaleSize(28),
    borderRadius: scaleSize(28),
    backgroundColor: isDark ? tokens['bg-page'] : '#f4f5fa',
  }),
  Content: view(
    { flex: 1, paddingTop: scaleSize(30), paddingHorizontal: scaleSize(24) },
    { padding_top: (paddingTop: number) => ({ paddingTop }) },
  ),
  StyledFlatList: part(
    FlatList,
    { marginBottom: free },
    { keyboardSpace: (height: number) => ({ marginBottom: height + free }) },
  ),
}))
