import type { Option } from '@/components/choice/RadioOptionGroup'

/** Answers one page of the options that fit a keyword, and the number of the next page. */
export type FetchOptions = (
  page: number,
  filter: { keyword: string },
) => Promise<readonly [{ list: readonly Option[]; remain: unknown }, number]>
