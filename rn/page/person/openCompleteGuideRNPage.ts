import { openRNPage } from '@/core/navigation/openSchema'
import { currentPage } from '@/core/page/currentPage'

/** Opens the page that completes the member's card: the card alone, or all that follows it. */
export const openCompleteGuideRNPage = (options: object = {}, isCardOnly = false) =>
  openRNPage(currentPage, 'CompleteBusinessCard', {
    useWhiteStyle: 1,
    from: 'rn_task_card_utils',
    isNew: true,
    onlyBusinessCard: isCardOnly ? '1' : '0',
    ...options,
  })
