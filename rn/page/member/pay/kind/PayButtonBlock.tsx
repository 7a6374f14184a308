/*
 * Wraps `PayCom` in a padded frame, fixed to the button kind, so that a page can drop it beside
 * its other content.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { MemId } from '@/components/member/MemId'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { PayCom } from '@/page/member/pay/kind/PayCom'
import { PayComType } from '@/page/member/pay/model/payTypes'

interface Props {
  fr?: string
  /** The kind of membership on sale. */
  mem_id?: number
  style?: StyleProp<ViewStyle>
}

/**
 * Made outside the component, so a render of the block doesn't make a new `Main` and mount its
 * content afresh.
 */
const { Main } = makeParts(() => ({ Main: view({ paddingHorizontal: 16, paddingVertical: 12 }) }))

/** A pay button with room around it. */
export const PayButtonBlock = ({ fr, mem_id = MemId.Business, style }: Props) => (
  <Main style={style}>
    <PayCom type={PayComType.PayButton} fr={fr} mem_id={mem_id} />
  </Main>
)
