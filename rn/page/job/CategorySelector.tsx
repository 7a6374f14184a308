import { type LevelChoice, TwoLevelSelector } from '@/page/job/filter/TwoLevelSelector'

interface Props<First extends object, Second extends object> extends LevelChoice<First, Second> {
  /** Two levels. */
  majors?: readonly First[]
}

/** Narrows a list by the kind of work. */
export const CategorySelector = <First extends object, Second extends object>({
  majors,
  ...choice
}: Props<First, Second>) => <TwoLevelSelector list={majors} def_show_text="分类" modal_title="选择分类" {...choice} />
