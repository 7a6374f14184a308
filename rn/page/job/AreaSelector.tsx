/*
 * Hands places to the shared two-level selector with wording of its own; the caller's props are
 * spread last and win over it.
 */
import { type LevelChoice, TwoLevelSelector } from '@/page/job/filter/TwoLevelSelector'

interface Props<First extends object, Second extends object> extends LevelChoice<First, Second> {
  /** Two levels. */
  locals?: readonly First[]
}

/** Narrows a list by where. */
export const AreaSelector = <First extends object, Second extends object>({
  locals,
  ...choice
}: Props<First, Second>) => <TwoLevelSelector list={locals} def_show_text="全国" modal_title="选择地区" {...choice} />
