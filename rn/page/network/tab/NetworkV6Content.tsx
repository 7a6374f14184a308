import type { UserV3 } from '@/core/member/UserV3'

interface Props {
  myInfo: UserV3
  /** The hint of the tabs is asked for first: then the weekly report. */
  isHintSettled: boolean
  isMigration: boolean
}

/** The blocks above the people. Each may fail alone. */
export const NetworkV6Content = (_props: Props) => null
