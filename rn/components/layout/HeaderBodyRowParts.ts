/*
 * Styles a row whose body takes the width that header and footer leave. `align` replaces the
 * centring across the row.
 */
import type { FlexAlignType } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

export const HeaderBodyRowParts = makeParts(() => ({
  container: view(
    { position: 'relative', flexDirection: 'row', alignItems: 'center' },
    { align: (alignItems: FlexAlignType) => ({ alignItems }) },
  ),
  header: view({}),
  body: view({ flex: 1 }),
  footer: view({}),
}))
