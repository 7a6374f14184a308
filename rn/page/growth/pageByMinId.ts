import { readAs, record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { flag, listOf, number } from '@/core/record/values'

/** For a list of the wallet, which goes on before its smallest id: reads a page as `usePagedList` takes it. */
export const pageByMinId =
  <Row>(row: Shape<Row>) =>
  (reply: unknown) => {
    const {
      data = [],
      has_more,
      min_id = 0,
    } = readAs(record({ data: listOf(row), has_more: flag, min_id: number }))(reply)
    // Without a next id the first page would come again, for ever.
    return [{ list: data, extra: {}, remain: Boolean(has_more && min_id) }, min_id] as const
  }
