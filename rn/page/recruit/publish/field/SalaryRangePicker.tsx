/*
 * Turns a salary range in full amounts into places in two columns, where the second column depends
 * on the row chosen in the first.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { ColumnPicker } from '@/components/picker/ColumnPicker'
import type { ConstData } from '@/page/recruit/publish/data/publishApi'

interface Props {
  constData?: NonNullable<ConstData['salary']>
  /** In full amounts. */
  defaultValue?: { minValue?: number; maxValue?: number }
  /** Gets the chosen places, such as "3-1". */
  onItemSelected?: (places: string) => void
  style?: StyleProp<ViewStyle>
}

/**
 * Rounds down to whole thousands, so 12900 gives "12k". Both 0 and a missing amount give the usual
 * one.
 */
const thousands = (amount: number | undefined, usual: string) => (amount ? `${Math.floor(amount / 1000)}k` : usual)

/** Lowest and highest salary of a month. */
export function SalaryRangePicker({ constData = [], defaultValue = {}, onItemSelected, style }: Props) {
  const lowest = thousands(defaultValue.minValue, '10k')
  const highest = thousands(defaultValue.maxValue, '15k')
  const data0 = constData.map(({ value }) => value)
  const data1 = Object.fromEntries(constData.map(({ value, childs = [] }) => [value, childs.map(child => child.value)]))
  // The second place counts within the list of the chosen lowest salary. If either is not found,
  // no value is passed on, as half a place would be of no use.
  const places = [data0.indexOf(lowest), data1[lowest]?.indexOf(highest) ?? -1]
  const value = places.includes(-1) ? undefined : places.join('-')
  const data = { mode: 'selector', subtitle: ['最低薪资', '最高薪资'], data0, data1, value } as const
  return <ColumnPicker data={data} onItemSelected={onItemSelected} style={style} />
}
