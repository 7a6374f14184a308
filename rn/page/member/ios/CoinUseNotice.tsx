/*
 * Shows one centred line saying that coins can be spent only inside the app on iOS and never
 * cashed; the wording is exported on its own too.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

export const coinUseText = '栖点只能在iOS设备上的App内使用，用于兑换栖栖运营的产品和服务，不得兑换现金。'

const { DescGroup, Desc } = makeParts(tokens => ({
  DescGroup: view({ marginTop: 10 }),
  Desc: text({ fontSize: 12, lineHeight: 18, textAlign: 'center', color: tokens['common-tertiary'] }),
}))

export const CoinUseNotice = () => (
  <DescGroup>
    <Desc>{coinUseText}</Desc>
  </DescGroup>
)
