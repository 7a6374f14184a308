import { FlatList } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { currentTheme } from '@/core/theme/Theme'

/** Results on a sheet that lies over the end of what stands above it. */
export const ResultListStyles = makeParts((tokens, isDark) => ({
  Main: view({ flex: 1 }),
  Content: view({
    flex: 1,
    overflow: 'hidden',
    marginTop: -scaleSize(28),
    borderRadius: scaleSize(28),
    backgroundColor: tokens['bg-card'],
  }),
  StyledFlatList: part(FlatList, { flex: 1 }),
  LoaderStyle: view({ alignItems: 'center', marginTop: 20, marginBottom: 40 }),
  LoaderImageStyle: image({ width: 17, height: 17 }),
  IsEndTextStyle: text({
    marginTop: 20,
    marginBottom: 40,
    fontSize: 14,
    textAlign: 'center',
    color: isDark ? tokens['common-tertiary'] : '#cfcfcf',
  }),
}))

/** Of the block in which the filters stand while one is chosen. */
export const getActiveFilterAStyles = (m_top = 0) => ({
  marginTop: m_top,
  borderTopLeftRadius: 14,
  borderTopRightRadius: 14,
  backgroundColor: currentTheme().tokens['bg-page'],
})
