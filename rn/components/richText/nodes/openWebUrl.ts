/*
 * Opens an address as a web page, with an empty title by default.
 */
import { openWebPage } from '@/core/navigation/openSchema'

export const openWebUrl = (address: string, title = '') => openWebPage(address, title, false)
