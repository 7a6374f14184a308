/*
 * Stacks its children at the left edge and may shrink in a row; `marginLeft` and `flexShrink` are
 * set as props.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

export const { OneColumn } = makeParts(() => ({
  OneColumn: view(
    { alignItems: 'flex-start', flexShrink: 1 },
    { marginLeft: (marginLeft: number) => ({ marginLeft }), flexShrink: (flexShrink: number) => ({ flexShrink }) },
  ),
}))
