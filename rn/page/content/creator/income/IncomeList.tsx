/*
 * Shows paged incomes from whatever request the caller passes as ask. Each page is checked and
 * shaped by readAnswer, kept by usePagedList and drawn by PagedFlatList, with an AmountRow for
 * each income.
 */
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { usePagedList } from '@/core/list/usePagedList'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'
import { AmountRow } from '@/page/content/creator/income/AmountRow'
import { readAnswer } from '@/page/content/creator/readAnswer'

const income = record({ id, title: text, time: text, amount: text }, 'id')
interface Income extends Shaped<typeof income> {}

const incomePage = record({ data: listOf(income), remain: number })

interface Props {
  ask: (params: { page: number }) => Promise<unknown>
  emptyText: string
}

const keyOf = ({ id }: Income) => String(id)
/**
 * An income that came without an amount reads ¥0.
 */
const renderIncome = ({ item: { title, time, amount = '0' } }: { item: Income }) => (
  <AmountRow title={title} time={time} amount={`¥${amount}`} />
)

/** What one source has brought a creator. */
export function IncomeList({ ask, emptyText }: Props) {
  const incomes = usePagedList({
    fetcher: async (page: number) => {
      // A refusal throws here, so it reaches the paged list as a failure and not as an empty page.
      const { data, remain } = await ask({ page }).then(readAnswer(incomePage))
      // The second value is the page to ask for next: page 2 hands on 3.
      return [{ list: data, remain }, page + 1] as const
    },
  })
  return (
    <PagedFlatList
      pages={incomes}
      keyExtractor={keyOf}
      renderItem={renderIncome}
      emptyText={emptyText}
      footerText="没有更多了"
    />
  )
}
