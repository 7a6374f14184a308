import { openWebPage } from '@/core/navigation/openSchema'
import { useTapOnce } from '@/core/util/useTapOnce'

/** Opens a web page from a text. A double tap opens one. */
export const useOpenWebUrl = (address = '', title = '') => useTapOnce(() => openWebPage(address, title, false, ''))
